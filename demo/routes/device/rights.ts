import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { World } from "../../world";
import type { Device } from "../../world/devices";
import { setMember } from "../../world/lists";
import { readableDevice } from "./readable";

/** The `auth_type` of those who get a device's warnings. */
const WARNED = "3";

type RightCall = Call<"device_id" | "user_id">;

/** The device and the user whose right its owner wants to change. */
function partiesOf({ world, user, params }: RightCall) {
  const device = world.device(params.device_id);
  if (world.relation(user, device) !== 1) refuse(403, "权限不足");
  const { user_id } = world.user(params.user_id);
  return user_id === user.user_id ? refuse(400, "不能更改自己的权限") : { device, user_id };
}

function grant(call: RightCall) {
  const { device, user_id } = partiesOf(call);
  setMember(device.authorised, user_id, true);
  device.authorised_at = { ...device.authorised_at, [user_id]: call.now };
}

/** Unlike most times, that of a relation is in milliseconds. */
function relatedUser(world: World, device: Device, id: string) {
  const { user_id, nick_name, phone, head_picture, create_at } = world.user(id);
  const since = device.authorised_at?.[id] ?? (create_at && Math.max(create_at, device.create_at));
  return { user_id, nick_name, phone, head_picture, create_at: since && since * 1000 };
}

export const deviceRightsRoutes = [
  route("GET /device/relationship/user/list/:device_id", (call) => {
    const device = readableDevice(call, call.params.device_id);
    // Warnings go to the owner too.
    const owner = call.query.get("auth_type") === WARNED && device.owner_id ? [device.owner_id] : [];
    return [...owner, ...device.authorised].map((id) => relatedUser(call.world, device, id));
  }),

  route("POST /back2Api/device/relationship/user/:user_id/:device_id/:device_type/2", (call) => {
    const { device, user_id } = partiesOf(call);
    if ([...device.authorised, ...device.followers].includes(user_id)) refuse(2003, "该用户与设备已有关系");
    grant(call);
  }),

  route("PUT /back2Api/device/relationship/user/change/:user_id/:device_id/:device_type/2", grant),

  route("DELETE /device/config/device/auth/:device_id/:device_type/:user_id", (call) => {
    const { device, user_id } = partiesOf(call);
    setMember(device.authorised, user_id, false);
  }),
];
