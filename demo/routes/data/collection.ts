import { textIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { deviceBrief, latestData } from "../../views/device";
import { hasSensors, Series, sourceNamed } from "../../world/collected";
import { startOfDay, startOfMonth } from "../../world/time";
import { readableDevice, readablePeriod } from "../device/readable";

/** History and statistics of one family of devices, which is addressed by its own key under its own path ending. */
function familyRoutes(ending: "" | "/dynamic" | "/vesk", idKey: "device_id" | "node_id") {
  const deviceOf = (call: Call) => readableDevice(call, textIn(call.query, idKey));
  const periodOf = (call: Call) => readablePeriod(call, deviceOf(call));

  function seriesOf(call: Call) {
    const { world, query, now } = call;
    const device = deviceOf(call);
    if (hasSensors(device) === (ending === "")) refuse(400, "设备类型不正确");
    const source = sourceNamed(world, device, query.get("sensor_version"));
    return new Series(world, source ?? refuse(404, "传感器不存在"), now);
  }
  return [
    route(`GET /data/collection/v2/history${ending}`, (call) =>
      page(seriesOf(call).history(...periodOf(call)), call.query),
    ),
    route(`GET /data/collection/v2/day/chart${ending}`, (call) =>
      seriesOf(call).statistics(...periodOf(call), startOfDay),
    ),
    route(`GET /data/collection/v2/month/chart${ending}`, (call) =>
      seriesOf(call).statistics(...periodOf(call), startOfMonth),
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
