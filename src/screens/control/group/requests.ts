import { Constants, formOfAnswer, formOfRow, request, rowsOf } from "@/common";
import type { DeviceRecord, DeviceRef, PagedListRecord, ResultRecord } from "@/records";

export const renameGroup = (groupID: string, group_name: string) =>
  request("alterControlGroupName", { path: [groupID], body: { group_name } });

/** The group's own record; only a list brings it. */
export const fetchGroup = (groupID: string) => {
  const groups = request("getControlGroupList", { query: { page_no: 0, page_size: 99999 } });
  const rows = formOfAnswer(groups, ({ data_list }) => rowsOf(data_list));
  return formOfRow(rows, groupID, (group) => group);
};

/** One page holds them all. */
export const fetchMembers = (groupID: string, page_no: number) =>
  request("getDevicesInGroup", { path: [groupID], query: { page_no, page_size: 99999 } });

export const addMembers = (groupID: string, nodes: DeviceRef[]) =>
  request("addDevicesToGroup", {
    path: [groupID],
    body: nodes.map(({ device_id }) => ({ device_id, device_type: Constants.POWERED_NODE })),
  });

export const removeMember = (groupID: string, { device_id, device_type }: DeviceRef) =>
  request("removeDeviceFromGroup", { path: [groupID], body: [{ device_id, device_type }] });

export const fetchUsers = (groupID: string, page_no: number) =>
  request("getControGroupAuthUsers", { path: [groupID], query: { page_no, page_size: 50 } });

export const authoriseUser = (groupID: string, user_id: string) =>
  request("addAuthUserToControlGroup", { path: [groupID, user_id] });

export const revokeUser = (groupID: string, user_id: string) =>
  request("delControlGroupAuthUser", { path: [groupID, user_id] });

/** The keys of `functions` are function codes. */
type Node = DeviceRecord & { functions?: object[] | null };

const SWITCH_FUNCTION = "S110006";
const OWN_AND_AUTHORISED = 3;
const WITHOUT = 2;

const fetchPoweredNodes = (page_no: number) =>
  request("getDevicesWithCondition", {
    query: {
      owner: OWN_AND_AUTHORISED,
      device_type: Constants.POWERED_NODE,
      include_latest_data: WITHOUT,
      include_device_data_type: WITHOUT,
      include_device_summary_device_data_type: WITHOUT,
      page_no,
      page_size: 50,
    },
  });

const hasSwitch = (node: Node) => rowsOf(node.functions).some((codes) => Object.hasOwn(codes, SWITCH_FUNCTION));

/**
 * The next page with nodes that have a switch and are no members yet. The server cannot filter for that, and a list
 * that has not grown asks for no more: so pages without any are passed over here, for as long as `isWanted`.
 */
export async function fetchCandidates(
  page_no: number,
  memberIDs: readonly string[],
  isWanted: () => boolean,
): Promise<ResultRecord<PagedListRecord<DeviceRecord>>> {
  const answer = await fetchPoweredNodes(page_no);
  if (answer.code !== 200 || !answer.data) return answer;

  const { data_list, total_page } = answer.data;
  const candidates = rowsOf(data_list).filter((node) => hasSwitch(node) && !memberIDs.includes(node.device_id));
  if (candidates.length === 0 && page_no + 1 < total_page && isWanted())
    return fetchCandidates(page_no + 1, memberIDs, isWanted);
  return { code: 200, data: { data_list: candidates, total_page, current_index: page_no } };
}
