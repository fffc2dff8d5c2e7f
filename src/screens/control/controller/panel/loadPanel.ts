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

/** How long the buttons wait for their folders: somebody may have come to stop a pump. */
const PATIENCE = 5000;

type Grouping = ResultRecord<ControllerGroupRecord[]>;
const NOT_YET: Grouping = { code: 200, data: [] };

/**
 * Only the buttons are needed: without its name or its groups a controller can still be switched. What a weak line has
 * lost of those stays as it was `before`, or the folders would vanish and their buttons stand among the others. When it
 * is merely late, `showEarly` gets the buttons with what has come.
 */
export async function loadPanel(
  device_id: string,
  before?: Panel,
  showEarly?: (panel: Panel) => void,
): Promise<ResultRecord<Panel>> {
  const takeStates = statesOf(device_id).beginLoad();
  const naming = fetchDeviceProperty({ device_id, device_type: Constants.CONTROLLER });
  const grouping: Promise<Grouping> = fetchGroups(device_id);
  const config = await fetchButtons(device_id);
  if (config.code !== 200) return { code: config.code, msg: config.msg };
  const rawConfig = rowsOf(config.data);
  takeStates(rawConfig);

  const panelOf = ({ code, data }: Grouping): Panel => {
    const groups = code === 200 ? rowsOf(data) : (before?.groups ?? []);
    const isGrouped = memberOf(groups);
    return { groups, rawConfig, buttonsNotInGroup: rawConfig.filter((button) => !isGrouped(button)) };
  };
  const timer = setTimeout(async () => showEarly?.(panelOf(await Promise.race([grouping, NOT_YET]))), PATIENCE);
  const [device, groups] = await Promise.all([naming, grouping]);
  clearTimeout(timer);
  if (groups.code !== 200) toast(groups.msg || "分组加载失败");

  const name =
    (device.code !== 200 && before?.name) || deviceName({ name: device.data?.name, device_type: Constants.CONTROLLER });
  return { code: 200, data: { name, ...panelOf(groups) } };
}
