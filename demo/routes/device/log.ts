import { textIn } from "../../input";
import { page } from "../../reply";
import { route } from "../../route";
import type { World } from "../../world";
import type { Device } from "../../world/devices";
import { inTurn, range } from "../../world/lists";
import { HOUR, parseMoment } from "../../world/time";
import { readableDevice } from "./readable";

const MESSAGES = [
  "数据上报成功",
  "设备上线",
  "配置已生效",
  "  电池充电完成  ",
  "信号较弱，连续三次上报未收到应答，已切换到备用网络",
  "设备离线",
];

/** Newest first, one entry every three hours. */
function logOf(world: World, { device_id, status }: Device) {
  const count = device_id === "D010001" ? 250 : status === "unused" ? 0 : 12;
  return range(0, count - 1).map((n) => ({
    id: `${device_id}-${n + 1}`,
    message: inTurn(MESSAGES, n),
    collect_time: world.seededAt - n * 3 * HOUR,
  }));
}

export const deviceLogRoutes = [
  route("GET /device/log", (call) => {
    const { world, query } = call;
    const from = parseMoment(query.get("start_time") ?? "") || 0;
    const until = parseMoment(query.get("end_time") ?? "") || Number.POSITIVE_INFINITY;
    const log = logOf(world, readableDevice(call, textIn(query, "device_id")));
    return page(
      log.filter(({ collect_time }) => collect_time >= from && collect_time <= until),
      query,
    );
  }),
];
