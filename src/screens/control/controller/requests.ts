import { message, request, rowsOf, sendOnce } from "@/common";
import type { DayRange } from "@/components";
import type { ControllerButtonRecord, ControllerButtonSettings, ResultRecord } from "@/records";

type Buttons = readonly ControllerButtonRecord[];

/** For `write`: these screens tell a refusal as a neutral note. */
export const noteRefusal = { onRefused: ({ msg }: ResultRecord) => message(msg || "操作失败，请重试") };

export const sendCommand = (device_id: string, output: number, status: number) =>
  request("sendControllerCommand", { path: [device_id], body: [{ duration: 0, route: output, status }] });

export const fetchButtons = (device_id: string) => request("getControllerConfig", { path: [device_id] });

/** The pins of a button are its own: they refuse it when it comes twice. */
export function addButton(device_id: string, body: ControllerButtonSettings) {
  const { open_pin, close_pin } = body;
  const isAdded = async () =>
    rowsOf((await fetchButtons(device_id)).data).some(
      (button) => button.open_pin === open_pin && button.close_pin === close_pin,
    );
  const adding = request("addControllerButton", { path: [device_id], body });
  return sendOnce(`add button ${device_id} ${open_pin} ${close_pin}`, body, adding, isAdded);
}

export const updateButton = (device_id: string, body: ControllerButtonSettings) =>
  request("updateControllerButton", { path: [device_id], body });

export const deleteButtons = (device_id: string, buttons: Buttons) =>
  request("deleteButtonFromController", { path: [device_id], body: buttons.map(({ route }) => route) });

const asMembers = (device_id: string, buttons: Buttons) => buttons.map(({ route }) => ({ device_id, route_id: route }));

export const fetchGroups = (device_id: string) => request("getControllerGroup", { path: [device_id] });

/** The server alone judges a group's name, also a missing one. */
export const createGroup = (device_id: string, group_name: string | undefined, buttons: Buttons) =>
  request("createControllerGroup", { body: { device_id, device_list: asMembers(device_id, buttons), group_name } });

export const renameGroup = (device_id: string, groupID: string, group_name: string | undefined) =>
  request("renameControllerGroup", { path: [groupID], body: { device_id, group_name } });

export const deleteGroup = (device_id: string, groupID: string) =>
  request("deleteControllerGroup", { path: [groupID, device_id] });

export const addToGroup = (device_id: string, groupID: string, buttons: Buttons) =>
  request("addButtonToControllerGroup", { path: [groupID], body: asMembers(device_id, buttons) });

export const removeFromGroup = (device_id: string, groupID: string, buttons: Buttons) =>
  request("removeButtonFromControllerGroup", { path: [groupID], body: asMembers(device_id, buttons) });

/** An empty `route` means all outputs. */
export type LogFilter = DayRange & { route: string };

export const fetchOperationLog = (device_id: string, page_no: number, { start_time, end_time, route }: LogFilter) =>
  request("getControllerOperationLog", {
    path: [device_id],
    query: { page_no, page_size: 100, start_time, end_time, route },
  });
