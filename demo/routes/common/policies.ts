import { passes, textIn } from "../../input";
import { page, refuse } from "../../reply";
import { route } from "../../route";
import { PROVINCES } from "../../world/policies";
import { dateText } from "../../world/time";

export const policyRoutes = [
  route("GET /common/government/file/region/list", () => PROVINCES),

  route("GET /common/government/file/list", ({ demo, world, query }) => {
    const keyword = query.get("keyword") ?? "";
    const direction = query.get("time_order_cond") === "asc" ? 1 : -1;
    const rows = [...world.policies.values()]
      .filter(({ province_code }) => passes(query, "province_code", province_code))
      .filter(({ title, come_from }) => title.includes(keyword) || come_from.includes(keyword))
      .sort((a, b) => direction * (a.published_at - b.published_at))
      .map(({ id, title, come_from, read_amount, published_at }) => ({
        id,
        title,
        come_from,
        read_amount,
        collect_time: dateText(published_at),
        href: `${demo.origin}/policy/${id}.html`,
      }));
    return page(rows, query);
  }),

  route("POST /common/government/file/visit/record", ({ world, query }) => {
    world.user(textIn(query, "visitor_id"));
    const policy = world.policies.get(textIn(query, "information_id")) ?? refuse(404, "政策不存在");
    policy.read_amount += 1;
  }),

  route(
    "GET /common/government/file/province/subscribe",
    ({ world, user }) => world.policySubscriptions.get(user.user_id) ?? [],
  ),

  route("POST /common/government/file/province/subscribe", ({ world, user, query }) => {
    const ids = query.get("province_code") ?? refuse(400, "缺少参数 province_code");
    world.policySubscriptions.set(user.user_id, ids.split("-").filter(Boolean));
  }),
];
