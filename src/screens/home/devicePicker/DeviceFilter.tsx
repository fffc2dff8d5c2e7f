import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import {
  Constants,
  fetchDeviceGroups,
  rowsOf,
  space,
  toast,
  Utils,
  useDictionaries,
  useLoad,
  useParams,
} from "@/common";
import { LoadState, PopPage, RowArrow, useDialog, useOverlay } from "@/components";
import type { DevicePickRecord, DeviceTypeGroupRecord } from "@/records";
import { DeviceSelector } from "./DeviceSelector";
import { PickerRow } from "./PickerRow";

const collectsData = ({ device_type }: DeviceTypeGroupRecord) =>
  device_type !== Constants.GATEWAY && device_type !== Constants.CONTROLLER;

/** Chooses a device in two steps, its group first. However it is closed, it hands back what is chosen then. */
export function DeviceFilter() {
  const { initSelDeviceInfo = {}, callback } = useParams("DeviceFilter");
  const { frame, leave } = useOverlay();
  const sheet = useDialog<{ group: DeviceTypeGroupRecord; groupIndex: number }>();
  const [pick, setPick] = useState(initSelDeviceInfo);
  // Tapped in the sheet, but not confirmed there yet.
  const [marked, setMarked] = useState(pick.device);
  const overview = useLoad(() => fetchDeviceGroups());
  const groups = rowsOf(overview.data).filter(collectsData);
  useDictionaries();

  const choose = (chosen: DevicePickRecord) => {
    setPick(chosen);
    setMarked(chosen.device);
  };
  const back = () => leave(() => callback?.(pick));
  const confirm = () => (pick.device ? back() : toast("请选择一个设备"));

  return (
    <>
      <PopPage frame={frame} title="选择设备类型" onBack={back} onReset={() => choose({})} onConfirm={confirm}>
        <ScrollView contentContainerStyle={styles.groups}>
          {groups.map((group, groupIndex) => (
            <PickerRow
              key={[group.group_name, group.device_type, group.version].join("-")}
              title={group.group_name || Utils.getDeviceTypeName(group.device_type)}
              count={group.total_count}
              subTitle={groupIndex === pick.groupIndex ? pick.device?.name || pick.device?.device_id : undefined}
              icon={<RowArrow />}
              onPress={() => sheet.show({ group, groupIndex })}
            />
          ))}
          <LoadState load={overview} isEmpty={groups.length === 0} icon="BarnNoDeviceEmpty" empty="暂无设备" />
        </ScrollView>
      </PopPage>
      {sheet.subject && (
        <DeviceSelector
          key={sheet.turn}
          frame={sheet.frame}
          group={sheet.subject.group}
          marked={marked}
          onMark={setMarked}
          onBack={sheet.leave}
          onConfirm={(device) => sheet.answer(() => choose({ device, groupIndex: sheet.subject?.groupIndex }))}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  groups: { gap: space.m, padding: space.l },
});
