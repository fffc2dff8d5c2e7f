// The ways to an account: registration, password reset, and binding a WeChat or Apple identity.
import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, openRoute, route } from "../../route";
import { demandCode, demandPassword, demandPhone, sendCode } from "../../sms";
import type { World } from "../../world";
import { accountOf, newUser, ROBOT, userByPassword, userByPhone } from "../../world/users";

type Body = Record<"phone" | "password" | "code" | "verification_code" | "open_id" | "apple_user_id", string>;

const registered = (world: World, phone: string | null | undefined) =>
  userByPhone(world, phone) ?? refuse(400, "该手机号尚未注册");

export const unusedPhone = (world: World, phone: string | null | undefined) =>
  userByPhone(world, phone) ? refuse(400, "该手机号已注册") : demandPhone(phone);

const nextUserId = (world: World) =>
  String(Math.max(...[...world.users.keys()].filter((id) => id !== ROBOT).map(Number)) + 1);

const bindBy =
  (identity: "open_id" | "apple_user_id") =>
  ({ demo, world, user, body }: Call) => {
    const fields = fieldsOf<Body>(body);
    if (!fields[identity]) refuse(400, "授权信息无效");
    const account = userByPassword(world, fields);
    demo.tokens.bind(user.user_id, account.user_id);
    return accountOf(account);
  };

export const accessRoutes = [
  openRoute("GET /user/register/verification", ({ demo, world, query }) =>
    sendCode(demo, unusedPhone(world, query.get("phone"))),
  ),

  openRoute("POST /user/register", ({ world, body, now }) => {
    const fields = fieldsOf<Body>(body);
    const phone = unusedPhone(world, fields.phone);
    demandCode(fields.verification_code);
    const id = nextUserId(world);
    world.users.set(id, newUser(id, { phone, password: demandPassword(fields.password), create_at: now }));
  }),

  openRoute("GET /user/reset/password/verification", ({ demo, world, query }) =>
    sendCode(demo, registered(world, query.get("phone")).phone),
  ),

  openRoute("POST /user/reset/password/verification/code/verify", ({ world, query }) => {
    registered(world, query.get("phone"));
    demandCode(query.get("code"));
  }),

  openRoute("PUT /user/reset/password", ({ world, body }) => {
    const { phone, code, password } = fieldsOf<Body>(body);
    demandCode(code);
    registered(world, phone).password = demandPassword(password);
  }),

  route("POST /user/wechat/open/bind", bindBy("open_id")),
  route("POST /user/apple/open/bind", bindBy("apple_user_id")),
];
