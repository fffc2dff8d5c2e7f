import { textIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { deviceBrief, latestData } from "../../views/device";
import { hasSensors, Series, sourcesOf } from "../../world/collected";
import { parseMoment, startOfDay, startOfMonth } from "../../world/time";
import { readableDevice } from "../device/readable";

function momentIn(query: URLSearchParams, name: string) {
  return parseMoment(textIn(query, name)) || refuse(400, "时间格式错误");
}

const periodIn = (query: URLSearchParams) => [momentIn(query, "start_time"), momentIn(query, "end_time")] as const;

/** History and statistics of one family of devices, which is addressed by its own key under its own path ending. */
function familyRoutes(ending: "" | "/dynamic" | "/vesk", idKey: "device_id" | "node_id") {
  function seriesOf(call: Call) {
    const { world, query, now } = call;
    const device = readableDevice(call, textIn(query, idKey));
    if (hasSensors(device) === (ending === "")) refuse(400, "设备类型不正确");
    const source = sourcesOf(world, device).find(({ sensor_id }) => sensor_id === (query.get("sensor_version") ?? ""));
    return new Series(world, source ?? refuse(404, "传感器不存在"), now);
  }
  return [
    route(`GET /data/collection/v2/history${ending}`, (call) =>
      page(seriesOf(call).history(...periodIn(call.query)), call.query),
    ),
    route(`GET /data/collection/v2/day/chart${ending}`, (call) =>
      seriesOf(call).statistics(...periodIn(call.query), startOfDay),
    ),
    route(`GET /data/collection/v2/month/chart${ending}`, (call) =>
      seriesOf(call).statistics(...periodIn(call.query), startOfMonth),
    ),
  ];
}

export const collectionRoutes = [
  route("GET /data/collection/:device_id/:device_type/latest/image/location", ({ world, user, params, now }) =>
    deviceBrief(world, user, world.device(params.device_id), now),
  ),

  route("GET /data/collection/v2/latest", (call) => {
    const { world, query, now } = call;
    const id = query.get("node_id") ?? query.get("gate_id") ?? query.get("device_id");
    return latestData(world, readableDevice(call, id), now);
  }),

  ...familyRoutes("", "device_id"),
  ...familyRoutes("/dynamic", "node_id"),
  ...familyRoutes("/vesk", "device_id"),
];
