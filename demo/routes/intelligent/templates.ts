import { page } from "../../reply";
import { route } from "../../route";
import { tendedFarm } from "./shared";

export const warnTemplateRoutes = [
  route("GET /intelligent/warning/template/farm/:farm_id/list", (call) => {
    const { id } = tendedFarm(call, call.params.farm_id);
    const templates = call.world.warnTemplates.filter(({ farm_id }) => farm_id === id);
    return page(templates, call.query);
  }),

  route("GET /intelligent/warning/template/user/list", ({ world, user, query }) => {
    const templates = world.warnTemplates.filter(({ user_id }) => user_id === user.user_id);
    return page(templates, query);
  }),
];
