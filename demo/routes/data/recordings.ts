import { listOf } from "../../input";
import { page, refuse } from "../../reply";
import { route } from "../../route";
import { readableDevice } from "../device/readable";

export const recordingRoutes = [
  route("GET /data/live/video/list/:device_id", (call) => {
    const { device_id } = readableDevice(call, call.params.device_id);
    const recordings = [...call.world.recordings.values()].filter((recording) => recording.device_id === device_id);
    return page(recordings, call.query);
  }),

  route("DELETE /data/live/video/batch/delete/:device_id", ({ world, user, params, body }) => {
    if (world.relation(user, world.device(params.device_id)) === 0) refuse(403, "权限不足");
    for (const id of listOf(body)) {
      if (world.recordings.get(id)?.device_id === params.device_id) world.recordings.delete(id);
    }
  }),

  route("GET /data/live/video/chat/record/list/:device_id/:live_id", (call) => {
    readableDevice(call, call.params.device_id);
    return [...(call.world.danmu.get(call.params.live_id) ?? [])].sort((a, b) => a.video_time - b.video_time);
  }),
];
