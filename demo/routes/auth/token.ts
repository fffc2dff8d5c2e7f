import { fieldsOf } from "../../input";
import { json, refuse } from "../../reply";
import { openRoute } from "../../route";
import type { World } from "../../world";
import { MAIN_USER, NEWCOMER, userByPassword } from "../../world/users";

const CLIENT = `Basic ${Buffer.from("demo-app:demo-secret").toString("base64")}`;

type Form = Record<"grant_type" | "phone" | "password" | "refresh_token" | "code" | "apple_user_id", string>;

/** WeChat and Apple are not asked: the identity "new" is a newcomer, every other one the main account. */
function byIdentity(world: World, identity: string | undefined) {
  if (!identity) refuse(400, "授权信息无效");
  return world.user(identity === "new" ? NEWCOMER : MAIN_USER);
}

export const tokenRoutes = [
  openRoute("POST /auth/oauth/token", ({ demo: { tokens }, world, query, body, headers }) => {
    if (headers.authorization !== CLIENT) refuse(400, "客户端未授权");
    const form = fieldsOf<Form>(body);

    switch (query.get("grant_type") ?? form.grant_type) {
      case "app":
        return tokens.issue(userByPassword(world, form));
      case "wechat_app": {
        const user = byIdentity(world, form.code);
        return { ...tokens.issue(user), wxOpenId: user.is_first_login ? `wx-${user.user_id}` : undefined };
      }
      case "apple_app":
        return tokens.issue(byIdentity(world, form.apple_user_id));
      case "refresh_token": {
        const user = tokens.holderOf("refresh", form.refresh_token ?? "");
        return user ? tokens.issue(user) : json({ code: 401, msg: "登录已失效" }, 401);
      }
      default:
        return refuse(400, "不支持的登录方式");
    }
  }),
];
