import { fieldsOf, listOf } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";

export const controlGroupRoutes = [
  route("POST /device/control/group", ({ world, user, body }) => {
    const fields = fieldsOf<{ group_name: string; user_list: string[]; device_list: string[] }>(body);
    const group_name = fields.group_name || refuse(400, "分组名称不能为空");
    const members = { authorised: listOf(fields.user_list), device_ids: listOf(fields.device_list) };
    const id = world.newId("G");
    world.controlGroups.set(id, { id, group_name, owner_id: user.user_id, ...members });
    return id;
  }),
];
