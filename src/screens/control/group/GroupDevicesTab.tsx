import { Constants, emit, switchNodeOutput, useAppEvent, usePagedList, write } from "@/common";
import { PagedList, SwitchArea } from "@/components";
import type { GroupMemberRecord } from "@/records";
import { GroupDeviceRow } from "./GroupDeviceRow";
import { fetchMembers, removeMember } from "./requests";

/** The members of a group, loaded again whenever one of them reports its output. */
export function useMembers(groupID: string, enabled: boolean) {
  const members = usePagedList((page_no) => fetchMembers(groupID, page_no), {
    enabled,
    live: true,
    keyOf: (member) => member.device_id,
  });
  useAppEvent("refreshGroupDetail", members.reload);
  useAppEvent("sensor_control_status_change", ({ node_id }) => {
    if (members.rows.some(({ device_id }) => device_id === node_id)) void members.reload();
  });

  return members;
}

export function GroupDevicesTab({ groupID, members }: { groupID: string; members: ReturnType<typeof useMembers> }) {
  const switchOutput = async ({ device_id }: GroupMemberRecord, on: boolean) => {
    const command = switchNodeOutput({ device_id, device_type: Constants.POWERED_NODE }, on);
    await write(command, { message: "命令已下发，等待回馈...", cover: false });
    await members.reload();
    // Accepted or not, the switch now shows what was loaded and not where it was tapped.
    return false;
  };

  const remove = async (member: GroupMemberRecord) => {
    if (await write(removeMember(groupID, member), { message: "删除成功" })) emit("ControlListRefresh");
    await members.reload();
  };

  // The old rows could call a running pump off, so a failed load shows none.
  const rows = members.error ? [] : members.rows;

  return (
    <SwitchArea places={rows.map(members.keyOf)}>
      <PagedList
        list={{ ...members, rows }}
        cards
        pull={false}
        empty="分组里还没有设备"
        endText={null}
        renderItem={(member) => (
          <GroupDeviceRow info={member} onSwitch={(on) => switchOutput(member, on)} onDelete={() => remove(member)} />
        )}
      />
    </SwitchArea>
  );
}
