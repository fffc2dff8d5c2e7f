import { numberIn } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import { addressParts } from "../../views/device";
import { setMember } from "../../world/lists";
import { deviceAsSubject, follow, like } from "../subjects";
import { DAYS_OF_RANGE, readableDevice } from "./readable";

type DeviceCall = Call<"device_id">;

const readable = (call: DeviceCall) => deviceAsSubject(readableDevice(call, call.params.device_id));
// What one has given can be taken back, also after the device has become private.
const named = ({ world, params }: DeviceCall) => world.device(params.device_id);

export const deviceRelationRoutes = [
  route("GET /device/common/name/location/status/version/info/:device_id/:device_type", (call) => {
    const device = named(call);
    const { device_id, device_type, name, status, version, gps_x, gps_y } = device;
    const place = { ...addressParts(device), location_longitude: gps_x, location_latitude: gps_y };
    return { device_id, device_type, name, status, version, ...(call.world.mayRead(call.user, device) && place) };
  }),

  route("GET /device/common/open/notice/info/:device_id/:device_type", (call) => {
    const { world, user } = call;
    const device = named(call);
    const comments = [...world.comments.values()].filter(({ subject_id }) => subject_id === device.device_id);
    return {
      owner: world.relation(user, device),
      is_notice: Number(device.followers.includes(user.user_id)),
      notice_user_count: device.followers.length,
      has_praise: Number(device.liked_by.includes(user.user_id)),
      praise_count: device.liked_by.length,
      message_count: comments.filter(({ host_id }) => host_id === null).length,
      open_status: device.open_status,
      open_range: device.open_range,
    };
  }),

  route("POST /device/notice/:device_id/:device_type/:owner", (call) => follow(call, readable(call))),
  route("DELETE /device/notice/:device_id", (call) => setMember(named(call).followers, call.user.user_id, false)),

  route("POST /device/interaction/praise/:device_id", (call) => like(call, readable(call))),
  route("DELETE /device/interaction/praise/:device_id", (call) =>
    setMember(named(call).liked_by, call.user.user_id, false),
  ),

  route("POST /device/config/:device_id/:device_type/authority/set", (call) => {
    const device = named(call);
    if (call.world.relation(call.user, device) === 0) refuse(403, "权限不足");
    const open_status = numberIn(call.query, "open_status");
    const open_range = numberIn(call.query, "open_range");
    if (![0, 1].includes(open_status) || !(open_range in DAYS_OF_RANGE)) refuse(400, "共享设置错误");
    Object.assign(device, { open_status, open_range });
  }),
];
