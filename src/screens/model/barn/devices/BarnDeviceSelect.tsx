import { StyleSheet } from "react-native";
import { space, useFilter, useNav, usePagedList, useParams, useTicks } from "@/common";
import {
  DeviceCard2,
  DeviceCardList,
  deviceName,
  PAGE_BOTTOM_ROOM,
  Page,
  PageBottomButton,
  Picture,
  Press,
  SearchBar,
} from "@/components";
import type { DeviceRecord } from "@/records";
import { useAppSelector } from "@/store";
import { fetchDevicesForBarn } from "../requests";

const refOf = ({ device_id, device_type, name }: DeviceRecord) => ({ device_id, device_type, device_name: name ?? "" });

/** Hands back the ticked devices of the current farm, in the order of ticking. */
export function BarnDeviceSelect() {
  const { callback } = useParams("BarnDeviceSelect");
  const { close } = useNav();
  const farmID = useAppSelector((state) => state.defaultFarm.id);
  const filter = useFilter({ name: "" });
  const devices = usePagedList<DeviceRecord>(() => fetchDevicesForBarn(farmID, filter.value.name), {
    query: [farmID, filter],
    enabled: Boolean(farmID),
    keyOf: (device) => device.device_id,
  });
  const ticks = useTicks(devices);

  const onConfirm = () => close(() => callback?.(ticks.inTickOrder().map(refOf)));

  return (
    <Page title="绑定设备">
      <SearchBar placeholder="请输入设备名称查找" onSubmit={(name) => filter.choose({ name })} style={styles.search} />
      <DeviceCardList
        list={devices}
        contentContainerStyle={styles.list}
        renderItem={(device) => (
          <BarnDeviceCheckItem device={device} checked={ticks.has(device)} onPress={() => ticks.toggle(device)} />
        )}
      />
      <PageBottomButton title="确定" onPress={onConfirm} />
    </Page>
  );
}

interface BarnDeviceCheckItemProps {
  device: DeviceRecord;
  checked: boolean;
  onPress: () => void;
}

function BarnDeviceCheckItem({ device, checked, onPress }: BarnDeviceCheckItemProps) {
  const mark = checked ? <Picture name="BtnSel2" size={22} /> : <Picture name="BtnNotSel" size={22} tint="textTip" />;
  return (
    <Press
      role="checkbox"
      label={deviceName(device)}
      readsTexts
      aria-checked={checked}
      activeOpacity={0.8}
      onPress={onPress}
    >
      <DeviceCard2 info={device} mark={mark} />
    </Press>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.l, marginTop: space.m, marginBottom: space.xs },
  list: { paddingBottom: PAGE_BOTTOM_ROOM },
});
