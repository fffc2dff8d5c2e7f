import type { ControllerButtonRecord } from "@/records";
import { fieldsOf, listOf } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";
import { buttonOf, tendedController, ungroup } from "./shared";

/** What the form may set. The state is the device's alone, whatever the body says. */
function settingsOf(body: unknown, others: ControllerButtonRecord[]) {
  const fields = fieldsOf<ControllerButtonRecord>(body);
  const { alias_name, control_model, color, circle_config = null, fixed_time_config = null } = fields;
  if (!alias_name) refuse(400, "控制名称不能为空");
  if (control_model !== 0 && control_model !== 1) refuse(400, "控制类型错误");
  if (circle_config && fixed_time_config) refuse(400, "周期控制和定时控制只能选一种");

  const freePin = (pin: number | undefined) => {
    if (pin === undefined || !Number.isInteger(pin) || pin < 0 || pin > 39) refuse(400, "I/O口错误");
    if (others.some((other) => other.open_pin === pin || other.close_pin === pin)) refuse(400, "I/O口已被占用");
    return pin;
  };
  const pins = { open_pin: freePin(fields.open_pin), close_pin: freePin(fields.close_pin) };
  return { alias_name, control_model, ...pins, color, circle_config, fixed_time_config };
}

export const controllerButtonRoutes = [
  route("GET /control/control/config/:device_id", (call) => tendedController(call, call.params.device_id).buttons),

  route("POST /control/control/config/one/:device_id", (call) => {
    const controller = tendedController(call, call.params.device_id);
    const settings = settingsOf(call.body, controller.buttons);
    controller.buttons.push({ id: call.world.newId("O"), route: ++controller.lastOutput, open_status: 0, ...settings });
  }),

  route("PUT /control/control/config/one/:device_id", (call) => {
    const controller = tendedController(call, call.params.device_id);
    const button = buttonOf(controller, fieldsOf<ControllerButtonRecord>(call.body).route);
    const others = controller.buttons.filter((other) => other !== button);
    Object.assign(button, settingsOf(call.body, others));
  }),

  route("DELETE /control/control/config/one/:device_id", (call) => {
    const controller = tendedController(call, call.params.device_id);
    const outputs = listOf(call.body).map((number) => buttonOf(controller, number).route);
    controller.buttons = controller.buttons.filter((button) => !outputs.includes(button.route));
    ungroup(controller, outputs);
  }),
];
