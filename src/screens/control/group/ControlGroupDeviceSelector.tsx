import { emit, message, useIsMounted, useNav, usePagedList, useParams, useTicks, write } from "@/common";
import { Button, DeviceCardList, deviceName, Page, Picture, Press } from "@/components";
import { DeviceTile } from "../DeviceTile";
import { addMembers, fetchCandidates } from "./requests";

/** Adds powered nodes with a switch to a control group. */
export function ControlGroupDeviceSelector() {
  const { groupID, addedIDList = [] } = useParams("ControlGroupDeviceSelector");
  const { close } = useNav();
  const isOpen = useIsMounted();
  const candidates = usePagedList((page_no) => fetchCandidates(page_no, addedIDList, isOpen), {
    keyOf: (node) => node.device_id,
  });
  const ticks = useTicks(candidates);

  const add = async () => {
    if (ticks.count === 0) return message("请至少选择一个设备");
    if (!(await write(addMembers(groupID, ticks.inTickOrder())))) return;
    emit("refreshGroupDetail");
    emit("ControlListRefresh");
    close();
  };

  return (
    <Page title="选择设备" footer={<Button title={`确定添加 (${ticks.count})`} onPress={add} />}>
      <DeviceCardList
        list={candidates}
        empty="没有可添加的供电节点"
        renderItem={(node) => (
          <Press
            role="checkbox"
            label={deviceName(node)}
            aria-checked={ticks.has(node)}
            activeOpacity={0.8}
            onPress={() => ticks.toggle(node)}
          >
            <DeviceTile info={node} title={deviceName(node)}>
              <Picture name={ticks.has(node) ? "CheckBoxSel" : "CheckBoxNotSel"} size={22} />
            </DeviceTile>
          </Press>
        )}
      />
    </Page>
  );
}
