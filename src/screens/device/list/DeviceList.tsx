import { StyleSheet } from "react-native";
import { confirm, navigate, space, Utils, useDictionaries, useParams } from "@/common";
import { DeviceCard2, Page, PagedList, SearchBar, SwipeRow } from "@/components";
import type { DeviceRecord } from "@/records";
import { useDevicesOfGroup } from "./useDevicesOfGroup";

export function DeviceList() {
  const { data: group } = useParams("DeviceList");
  const { devices, search, delDevice } = useDevicesOfGroup(group);
  useDictionaries();
  const typeName = Utils.getDeviceTypeName(group.device_type);
  const nameOf = (device: DeviceRecord) => device.name || typeName;

  const onDeletePress = async (device: DeviceRecord) => {
    if (await confirm(`是否删除 ${nameOf(device)} ?`, "删除")) await delDevice(device);
  };

  const goDeviceDetail = ({ device_id, device_type }: DeviceRecord, index: number) =>
    navigate("DeviceDetail", { deviceID: device_id, deviceType: device_type, index });

  return (
    <Page title={typeName}>
      <SearchBar placeholder="请输入设备名称搜索" onSubmit={search} style={styles.search} />
      <PagedList
        list={devices}
        cards
        pull={false}
        empty="没有找到相关设备"
        endText={null}
        renderItem={(device, index) => (
          <SwipeRow card icon="GarbageDelete" label={nameOf(device)} onDelete={() => onDeletePress(device)}>
            <DeviceCard2 info={device} onPress={() => goDeviceDetail(device, index)} />
          </SwipeRow>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: space.l, marginTop: space.m, marginBottom: space.xs } });
