import { askToDelete, request, useAppEvent, usePagedList, write } from "@/common";
import { ListFooter, LoadState } from "@/components";
import type { ControlGroupRecord } from "@/records";
import { ControlGroupRow } from "./ControlGroupRow";

const fetchGroups = (page_no: number) => request("getControlGroupList", { query: { page_no, page_size: 50 } });

export function useControlGroups(enabled: boolean) {
  const groups = usePagedList(fetchGroups, { enabled, keyOf: (group) => group.id });
  useAppEvent("ControlListRefresh", groups.reload);
  return groups;
}

export function ControlList({ groups }: { groups: ReturnType<typeof useControlGroups> }) {
  const remove = ({ id, group_name }: ControlGroupRecord) =>
    askToDelete("删除提示", `是否删除控制组（${group_name ?? ""}）？`, async () => {
      if (await write(request("delControlGroup", { path: [id] }), { message: "删除成功" })) groups.remove(id);
    });

  return (
    <LoadState
      load={groups}
      isEmpty={groups.rows.length === 0}
      size="card"
      empty='未发现控制组，点击右上角"+"进行添加~'
    >
      {groups.rows.map((group) => (
        <ControlGroupRow key={group.id} info={group} onDelete={() => remove(group)} />
      ))}
      <ListFooter list={groups} endText={null} />
    </LoadState>
  );
}
