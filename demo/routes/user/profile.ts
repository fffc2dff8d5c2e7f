import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";
import { demandPassword } from "../../sms";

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

  route("PUT /user/update/password", ({ user, body }) => {
    const { oldPwd, newPwd } = fieldsOf<{ oldPwd: string; newPwd: string }>(body);
    if (oldPwd !== user.password) refuse(400, "原密码错误");
    user.password = demandPassword(newPwd);
  }),

  route("GET /user/receipt/notification/:flag", ({ user, params }) => {
    user.receipt_notification_flag = Number(params.flag === "1");
  }),

  route("PUT /user/pop/notification", ({ user }) => {
    user.accept_notification = 1;
  }),

  // There is no web console here: one code stands for a console that is waiting, every other has expired.
  route("POST /user/scanning/code/login/info", ({ query }) => {
    if (query.get("secret")?.toLowerCase() !== "tavro_ok") refuse(400, "二维码已过期，请刷新后重试");
  }),

  route("POST /user/robot/v1/bind", ({ user }) => {
    user.is_subscribe_robot = 1;
  }),

  route("DELETE /user/robot/v1/unbind", ({ user }) => {
    user.is_subscribe_robot = 0;
  }),
];
