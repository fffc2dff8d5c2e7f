import { fieldsOf, listOf } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { deviceRow } from "../../views/device";
import type { World } from "../../world";
import type { ControlGroup } from "../../world/controlGroups";
import { TYPE } from "../../world/devices";
import { setMember } from "../../world/lists";
import { isControl } from "../../world/sensors";
import { settableDevice } from "./readable";

function visibleGroup({ world, user, params }: Call<"group_id">) {
  const group = world.controlGroups.get(params.group_id) ?? refuse(404, "控制组不存在");
  return world.relation(user, group) !== 0 ? group : refuse(403, "权限不足");
}

/** Those who are authorised on a group may switch its members, but change nothing. */
function ownGroup(call: Call<"group_id">) {
  const group = visibleGroup(call);
  return group.owner_id === call.user.user_id ? group : refuse(403, "权限不足");
}

const nameIn = (body: unknown) => fieldsOf<ControlGroup>(body).group_name || refuse(400, "分组名称不能为空");

const idsIn = (body: unknown) => listOf<{ device_id: string }>(body).map(({ device_id }) => device_id);

const outputOf = (world: World, id: string) => world.functions.get(id)?.find(isControl);

/** A node that the group's owner has given up is a member no more. */
const membersOf = (world: World, { device_ids, owner_id }: ControlGroup) =>
  device_ids.map((id) => world.device(id)).filter((node) => world.relation(world.user(owner_id), node) !== 0);

const usersOf = (world: World, group: ControlGroup) =>
  group.authorised.map((id) => {
    const { user_id, nick_name, phone, head_picture, create_at } = world.user(id);
    const since = group.authorised_at?.[id] ?? (create_at && group.create_at);
    return { user_id, nick_name, phone, head_picture, create_at: since };
  });

export const controlGroupRoutes = [
  route("GET /device/control/group/list", ({ world, user, query }) => {
    const rows = [...world.controlGroups.values()]
      .filter((group) => world.relation(user, group) !== 0)
      .sort((a, b) => b.create_at - a.create_at)
      .map((group) => ({
        id: group.id,
        group_name: group.group_name,
        device_count: group.uncounted ? undefined : membersOf(world, group).length,
        user_list: usersOf(world, group).map(({ user_id, head_picture }) => ({ user_id, head_picture })),
      }));
    return page(rows, query);
  }),

  route("POST /device/control/group", ({ world, user, body, now }) => {
    const group_name = nameIn(body);
    const fields = fieldsOf<{ user_list: string[]; device_list: string[] }>(body);
    const members = { authorised: listOf(fields.user_list), device_ids: listOf(fields.device_list) };
    const id = world.newId("G");
    world.controlGroups.set(id, { id, group_name, owner_id: user.user_id, create_at: now, ...members });
    return id;
  }),

  route("PUT /device/control/group/:group_id", (call) => {
    ownGroup(call).group_name = nameIn(call.body);
  }),

  route("DELETE /device/control/group/:group_id", (call) => {
    call.world.controlGroups.delete(ownGroup(call).id);
  }),

  route("GET /device/control/group/device/list/:group_id", (call) => {
    const { world, user, query } = call;
    const rows = membersOf(world, visibleGroup(call)).map((node) => ({
      ...deviceRow(world, user, node),
      control_status: outputOf(world, node.device_id)?.control_status,
    }));
    return page(rows, query);
  }),

  route("POST /device/control/group/device/:group_id", (call) => {
    const group = ownGroup(call);
    const ids = idsIn(call.body);
    const hasOutput = (id: string) =>
      settableDevice(call, id).device_type === TYPE.poweredNode && outputOf(call.world, id);
    if (!ids.every(hasOutput)) refuse(400, "只能添加有控制功能的供电节点");
    for (const id of ids) setMember(group.device_ids, id, true);
    group.uncounted = false;
  }),

  route("DELETE /device/control/group/device/:group_id", (call) => {
    const group = ownGroup(call);
    for (const id of idsIn(call.body)) setMember(group.device_ids, id, false);
  }),

  route("GET /device/control/group/user/list/:group_id", (call) =>
    page(usersOf(call.world, visibleGroup(call)), call.query),
  ),

  route("POST /device/control/group/user/:group_id/:user_id", (call) => {
    const group = ownGroup(call);
    const { user_id } = call.world.user(call.params.user_id);
    if (user_id === group.owner_id) refuse(400, "不能授权给自己");
    if (group.authorised.includes(user_id)) refuse(2003, "该用户已被授权");
    group.authorised.push(user_id);
    group.authorised_at = { ...group.authorised_at, [user_id]: call.now };
  }),

  route("DELETE /device/control/group/user/:group_id/:user_id", (call) => {
    setMember(ownGroup(call).authorised, call.params.user_id, false);
  }),
];
