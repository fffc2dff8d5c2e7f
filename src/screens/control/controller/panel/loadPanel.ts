import { Constants, fetchDeviceProperty, rowsOf, toast } from "@/common";
import { deviceName } from "@/components";
import type { ControllerButtonRecord, ControllerGroupRecord, ResultRecord } from "@/records";
import { memberOf } from "../buttons";
import { fetchButtons, fetchGroups } from "../requests";
import { statesOf } from "../useSwitching";

export interface Panel {
  name?: string;
  groups: ControllerGroupRecord[];
  /** All buttons. Their states are read from `OutputStates`, never from these records. */
  rawConfig: ControllerButtonRecord[];
  buttonsNotInGroup: ControllerButtonRecord[];
}

/** The panel with its buttons as a write has left them. On a weak line it takes long to load again. */
export const withButtons = (panel: Panel, change: (buttons: ControllerButtonRecord[]) => ControllerButtonRecord[]) => ({
  ...panel,
  rawConfig: change(panel.rawConfig),
  buttonsNotInGroup: change(panel.buttonsNotInGroup),
});

/**
 * Only the buttons are needed: without its name or its groups a controller can still be switched. What a weak line has
 * lost of those stays as it was `before`, or the folders would vanish and their buttons stand among the others.
 */
export async function loadPanel(device_id: string, before?: Panel): Promise<ResultRecord<Panel>> {
  const takeStates = statesOf(device_id).beginLoad();
  const [device, config, grouping] = await Promise.all([
    fetchDeviceProperty({ device_id, device_type: Constants.CONTROLLER }),
    fetchButtons(device_id),
    fetchGroups(device_id),
  ]);
  if (config.code !== 200) return { code: config.code, msg: config.msg };
  if (grouping.code !== 200) toast(grouping.msg || "分组加载失败");

  const rawConfig = rowsOf(config.data);
  const groups = grouping.code === 200 ? rowsOf(grouping.data) : (before?.groups ?? []);
  const isGrouped = memberOf(groups);
  takeStates(rawConfig);
  const buttonsNotInGroup = rawConfig.filter((button) => !isGrouped(button));
  const name =
    (device.code !== 200 && before?.name) || deviceName({ name: device.data?.name, device_type: Constants.CONTROLLER });
  return { code: 200, data: { name, groups, rawConfig, buttonsNotInGroup } };
}
