import { numberIn } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";

const AUDIT_PASSED = 2;

export const farmSharingRoutes = [
  route("PUT /farm/farm/share/:farm_id", ({ world, user, params, query }) => {
    const farm = world.farm(params.farm_id);
    const share = Number(numberIn(query, "share") === 1);
    if (world.relation(user, farm) !== 1) refuse(403, "权限不足");
    if (share && farm.audit_status !== AUDIT_PASSED) refuse(400, "农场审核通过后才能共享");
    farm.share = share;
  }),

  route("POST /farm/farm/share/create/:farm_id", ({ world, user, params }) => {
    const farm = world.farm(params.farm_id);
    if (farm.share !== 1 && !world.mayManage(user, farm.id)) refuse(403, "权限不足");
    return world.newId(`${farm.id}-share-`);
  }),
];
