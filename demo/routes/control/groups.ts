import { fieldsOf, listOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { Controller } from "../../world/controllers";
import { buttonOf, tendedController, ungroup } from "./shared";

type Member = { device_id: string; route_id: number };
type GroupBody = { device_id: string; device_list: Member[]; group_name: string };

const nameIn = (body: unknown) => fieldsOf<GroupBody>(body).group_name || refuse(400, "分组名称不能为空");

const groupOf = ({ groups }: Controller, id: string) =>
  groups.find((group) => group.id === id) ?? refuse(404, "分组不存在");

const outputsOf = (controller: Controller, members: unknown) => [
  ...new Set(listOf<Member>(members).map(({ route_id }) => buttonOf(controller, route_id).route)),
];

/** The members in the body name the controller. */
function membership(call: Call<"group_id">) {
  const controller = tendedController(call, listOf<Member>(call.body)[0]?.device_id);
  return { controller, group: groupOf(controller, call.params.group_id), outputs: outputsOf(controller, call.body) };
}

export const controllerGroupRoutes = [
  route("GET /control/control/group/:device_id", (call) => tendedController(call, call.params.device_id).groups),

  route("POST /control/control/group/new", (call) => {
    const { device_id, device_list } = fieldsOf<GroupBody>(call.body);
    const controller = tendedController(call, device_id);
    const name = nameIn(call.body);
    const route_id_list = outputsOf(controller, device_list);
    ungroup(controller, route_id_list);
    controller.groups.push({ id: call.world.newId("E"), name, route_id_list });
  }),

  route("PUT /control/control/group/:group_id", (call) => {
    const controller = tendedController(call, fieldsOf<GroupBody>(call.body).device_id);
    groupOf(controller, call.params.group_id).name = nameIn(call.body);
  }),

  route("DELETE /control/control/group/:group_id/:device_id", (call) => {
    const controller = tendedController(call, call.params.device_id);
    const group = groupOf(controller, call.params.group_id);
    controller.groups = controller.groups.filter((other) => other !== group);
  }),

  route("POST /control/control/group/device/:group_id", (call) => {
    const { controller, group, outputs } = membership(call);
    ungroup(controller, outputs);
    group.route_id_list = [...(group.route_id_list ?? []), ...outputs];
  }),

  route("DELETE /control/control/group/device/:group_id", (call) => {
    const { group, outputs } = membership(call);
    group.route_id_list &&= group.route_id_list.filter((id) => !outputs.includes(Number(id)));
  }),
];
