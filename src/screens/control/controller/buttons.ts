import { Constants } from "@/common";
import type { ControllerButtonRecord, ControllerGroupRecord } from "@/records";

type Buttons = readonly ControllerButtonRecord[];

/** Whether a button is in one of the groups. */
export function memberOf(groups: readonly ControllerGroupRecord[]) {
  const outputs = new Set(groups.flatMap((group) => group.route_id_list ?? []).map(Number));
  return (button: ControllerButtonRecord) => outputs.has(Number(button.route));
}

export const pinsInUse = (buttons: Buttons) => [
  ...new Set(buttons.flatMap((button) => [button.open_pin, button.close_pin])),
];

export const isSingleKey = ({ control_model, open_pin, close_pin }: Partial<ControllerButtonRecord>) =>
  control_model === 0 && open_pin === close_pin;

export const colorOf = ({ color }: Pick<ControllerButtonRecord, "color">) => color || Constants.themeColor;

export const outputOf = (button: ControllerButtonRecord) => button.route;
