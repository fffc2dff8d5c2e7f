import { fieldsOf } from "../../input";
import { page } from "../../reply";
import { route } from "../../route";
import { farmRow } from "../../views/farm";
import type { Farm } from "../../world/farms";
import { setMember } from "../../world/lists";
import { liesIn } from "../../world/regions";
import { inAskedOrder, isRelatedAsAsked } from "../conditions";
import { farmAsSubject, follow, like } from "../subjects";
import { visibleFarm } from "./visible";

export const farmFollowerRoutes = [
  route("GET /farm/farm/fans/list/:farm_id", (call) =>
    visibleFarm(call, call.params.farm_id).followers.map((user_id) => {
      const { nick_name, head_picture } = call.world.user(user_id);
      return { user_id, user_name: nick_name, avatar: head_picture };
    }),
  ),

  route("POST /farm/like/farm", (call) => {
    const farm = visibleFarm(call, fieldsOf<{ farm_id: string }>(call.body).farm_id ?? "");
    if (farm.liked_by.includes(call.user.user_id)) setMember(farm.liked_by, call.user.user_id, false);
    else like(call, farmAsSubject(farm));
  }),

  route("POST /farm/farm/collect/:farm_id", (call) =>
    follow(call, farmAsSubject(visibleFarm(call, call.params.farm_id))),
  ),

  route("DELETE /farm/farm/unCollect/:farm_id", ({ world, user, params }) =>
    setMember(world.farm(params.farm_id).followers, user.user_id, false),
  ),

  route("GET /farm/farm/list/condition", (call) => {
    const { world, user, query, now } = call;
    const wanted = (farm: Farm) =>
      isRelatedAsAsked(call, farm) &&
      liesIn(farm.region_id, query.get("region_id")) &&
      farm.farm_name.includes(query.get("name") ?? "");
    const farms = inAskedOrder([...world.farms.values()].filter(wanted), query, (farm) => farm.farm_name);
    const { data_list, ...paging } = page(farms, query);
    return { data_list: data_list.map((farm) => farmRow(world, user, farm, now)), ...paging };
  }),
];
