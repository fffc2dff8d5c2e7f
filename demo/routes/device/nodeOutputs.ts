import { listOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import { isControl } from "../../world/sensors";
import { settableDevice } from "./readable";
import { report } from "./report";

const OPENING = 2;
const CLOSING = 3;

/** The output of a node that the asking user may switch: by their rights to the node, or to a control group with it. */
function switchable(call: Call, id: string) {
  const { world, user } = call;
  const byGroup = [...world.controlGroups.values()].some(
    (group) => group.device_ids.includes(id) && group.authorised.includes(user.user_id),
  );
  const node = byGroup ? world.device(id) : settableDevice(call, id);
  const output = world.functions.get(id)?.find(isControl) ?? refuse(400, "该节点没有控制功能");
  if (output.on_time_control === 0) refuse(400, "节点处于休眠模式，无法手动控制");
  if (node.status !== "online") refuse(400, "设备离线，无法控制");
  return { node, output };
}

export const nodeOutputRoutes = [
  route("POST /device/config/sensor/control/list/:node_type/:status", (call) => {
    const status = Number(call.params.status);
    if (status !== 0 && status !== 1) refuse(400, "开关状态错误");

    for (const { node, output } of listOf(call.body).map((id) => switchable(call, id))) {
      output.control_status = status === 1 ? OPENING : CLOSING;
      call.demo.later(() => {
        // A save may have replaced the record meanwhile.
        const current = call.world.functions.get(node.device_id)?.find(isControl);
        if (current) current.control_status = status;
        report(call, node, { code: 1, node_id: node.device_id, gateway_id: node.gateway_id, status });
      });
    }
  }),
];
