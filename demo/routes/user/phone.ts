// A new number for an account that has one, after the old one is proved; or the first for one that has none.
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import { demandCode, sendCode } from "../../sms";
import { unusedPhone } from "./access";

function nextPhone({ world, user, query }: Call) {
  if (!world.provedPhones.has(user.phone)) refuse(400, "请先验证原手机号");
  return unusedPhone(world, query.get("phone"));
}

const firstPhone = ({ world, user, params }: Call<"phone">) =>
  user.phone ? refuse(400, "已绑定手机号") : unusedPhone(world, params.phone);

export const phoneRoutes = [
  route("GET /user/reset/oldPhone/verifyCode", ({ demo, user }) => sendCode(demo, user.phone)),

  route("GET /user/reset/oldPhone/verifyCode/verify", ({ world, user, query }) => {
    demandCode(query.get("code"));
    world.provedPhones.add(user.phone ?? refuse(400, "尚未绑定手机号"));
  }),

  route("GET /user/reset/newPhone/verifyCode", (call) => sendCode(call.demo, nextPhone(call))),

  route("PUT /user/reset/newPhone/confirm", (call) => {
    const phone = nextPhone(call);
    demandCode(call.query.get("code"));
    call.world.provedPhones.delete(call.user.phone);
    call.user.phone = phone;
  }),

  route("POST /user/wechat/open/phone/code/:phone", (call) => sendCode(call.demo, firstPhone(call))),

  route("POST /user/wechat/open/phone/bind/:code/:phone", (call) => {
    demandCode(call.params.code);
    call.user.phone = firstPhone(call);
  }),
];
