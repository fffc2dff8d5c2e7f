import { refuse } from "../../reply";
import { route } from "../../route";
import { curingOf, layerValues } from "../../world/barns";
import { range } from "../../world/lists";
import { DAY, MINUTE } from "../../world/time";
import { momentIn } from "../device/readable";
import { tendedBarn } from "../farm/barns";

const DATA_TYPES = [27, 28, 43, 47, 48] as const;
const LONGEST_CHART = 31 * DAY;

export const bakingRoutes = [
  route("GET /data/tobacco/bake/latest/:room_id", (call) => {
    const barn = tendedBarn(call, call.params.room_id);
    if (barn.baking) return layerValues(barn, barn.baking.start_drying_time, call.now);
    const [last] = barn.runs;
    return last ? layerValues(barn, last.start_drying_time, Math.floor(last.stop_drying_time / 1000)) : {};
  }),

  route("GET /data/tobacco/bake/chart/:room_id/:layer_id", (call) => {
    const { params, query, now } = call;
    const { layer_list } = tendedBarn(call, params.room_id);
    const layer = layer_list.find(({ id }) => id === params.layer_id) ?? refuse(404, "烤房层不存在");
    const start = momentIn(query, "start_drying_time");
    const end = Math.min(
      now,
      start + LONGEST_CHART,
      query.has("end_dryingTime") ? momentIn(query, "end_dryingTime") : now,
    );
    if (layer.device_list.length === 0 || end < start) return {};

    const valuesAt = curingOf(layer, start * 1000);
    const minutes = range(Math.ceil(start / MINUTE), Math.floor(end / MINUTE));
    const rows = minutes.map((minute) => [minute * MINUTE, valuesAt(minute * MINUTE)] as const);
    return Object.fromEntries(DATA_TYPES.map((type) => [type, rows.map(([moment, values]) => [moment, values[type]])]));
  }),
];
