import { refuse } from "../../reply";
import { route } from "../../route";
import { userByPhone } from "../../world/users";
import { readableDevice } from "./readable";

export const deviceFollowerRoutes = [
  route("GET /device/notice/user/:device_id", (call) =>
    readableDevice(call, call.params.device_id).followers.map((user_id) => {
      const { nick_name, head_picture } = call.world.user(user_id);
      return { user_id, nick_name, head_picture };
    }),
  ),

  route("POST /device/relationship/user/phone/:phone/:device_id/:device_type/0", (call) => {
    const { followers } = readableDevice(call, call.params.device_id);
    const { user_id } = userByPhone(call.world, call.params.phone) ?? refuse(404, "该手机号尚未注册");
    if (followers.includes(user_id)) refuse(2003, "对方已经关注了该设备");
    followers.unshift(user_id);
  }),
];
