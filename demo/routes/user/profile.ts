import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";

interface Profile {
  user_id: string;
  nick_name: string;
  sex: number;
  header: string;
}

export const profileRoutes = [
  route("PUT /user/update/profile", ({ user, body }) => {
    const { user_id, nick_name, sex, header } = fieldsOf<Profile>(body);
    if (String(user_id) !== user.user_id) refuse(403, "无权修改该用户");
    if (nick_name === "") refuse(400, "昵称不能为空");
    user.nick_name = nick_name ?? user.nick_name;
    user.sex = sex ?? user.sex;
    if (header !== undefined) user.head_picture = header || null;
  }),

  route("POST /user/robot/v1/bind", ({ user }) => {
    user.is_subscribe_robot = 1;
  }),

  route("DELETE /user/robot/v1/unbind", ({ user }) => {
    user.is_subscribe_robot = 0;
  }),
];
