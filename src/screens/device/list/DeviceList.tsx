import { useCallback } from "react";
import { StyleSheet } from "react-native";
import { confirmRemoval, navigate, space, Utils, useDictionaries, useParams } from "@/common";
import { DeviceCard2, DeviceCardList, deviceName, Page, SearchBar, SwipeRow } from "@/components";
import type { DeviceRecord } from "@/records";
import { useDevicesOfGroup } from "./useDevicesOfGroup";

const goDeviceDetail = ({ device_id, device_type }: DeviceRecord, index: number) =>
  navigate("DeviceDetail", { deviceID: device_id, deviceType: device_type, index });

export function DeviceList() {
  const { data: group } = useParams("DeviceList");
  const { devices, search, delDevice } = useDevicesOfGroup(group);
  useDictionaries();
  const typeName = Utils.getDeviceTypeName(group.device_type);

  const renderDevice = useCallback(
    (device: DeviceRecord, index: number) => {
      const name = deviceName(device);
      const onDeletePress = async () => {
        if (await confirmRemoval(`是否删除 ${name} ?`, "删除")) await delDevice(device);
      };
      return (
        <SwipeRow card icon="GarbageDelete" label={name} onDelete={onDeletePress}>
          <DeviceCard2 info={device} onPress={() => goDeviceDetail(device, index)} />
        </SwipeRow>
      );
    },
    [delDevice],
  );

  return (
    <Page title={typeName}>
      <SearchBar placeholder="请输入设备名称搜索" onSubmit={search} style={styles.search} />
      <DeviceCardList list={devices} renderItem={renderDevice} />
    </Page>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: space.l, marginTop: space.m, marginBottom: space.xs } });
