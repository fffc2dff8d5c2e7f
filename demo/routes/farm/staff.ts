import { textIn } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";

export const staffRoutes = [
  route("GET /farm/user/relationship/v1/staff/list", ({ world, user, query }) => {
    const farm = world.farm(textIn(query, "farm_id"));
    if (!world.mayManage(user, farm.id)) refuse(403, "权限不足");
    return [farm.owner_id, ...farm.authorised].map((id) => {
      const { user_id, nick_name, head_picture, phone, sex } = world.user(id);
      const owner = Number(id === farm.owner_id);
      return { user_id, nick_name, head_picture, phone, sex, owner, role_name: owner ? "农场主" : "员工" };
    });
  }),
];
