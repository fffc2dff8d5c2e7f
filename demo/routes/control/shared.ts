import { refuse } from "../../reply";
import type { Call } from "../../route";
import type { Controller } from "../../world/controllers";
import { TYPE } from "../../world/devices/device";
import { tendedDevice } from "../intelligent/shared";

/** A controller is for those who look after it, never for visitors. */
export function tendedController(call: Call, id: string | undefined): Controller {
  const { device_id, device_type } = tendedDevice(call, id);
  if (device_type !== TYPE.controller) refuse(400, "该设备不是控制器");
  const controller = call.world.controllers.get(device_id) ?? { buttons: [], groups: [], log: [], lastOutput: 0 };
  call.world.controllers.set(device_id, controller);
  return controller;
}

export const buttonOf = ({ buttons }: Controller, output: unknown) =>
  buttons.find((button) => button.route === Number(output)) ?? refuse(404, "按钮不存在");

/** Takes outputs out of whichever group holds them. */
export function ungroup({ groups }: Controller, outputs: number[]) {
  for (const group of groups) group.route_id_list &&= group.route_id_list.filter((id) => !outputs.includes(Number(id)));
}
