import { StyleSheet, View } from "react-native";
import { compareTexts, navigate, radius, request, space, useFilter, usePagedList } from "@/common";
import {
  DeviceCard2,
  FilterChoice,
  Nav,
  PagedList,
  SearchBar,
  ShadowBox,
  ThemeBackgroundContainer,
} from "@/components";
import type { DeviceRecord, DeviceTypeRecord } from "@/records";
import { useAppSelector } from "@/store";

const PAGE_SIZE = 50;

interface TestFilter {
  name: string;
  /** Missing until the tester has chosen; empty for all types. */
  type?: number | "";
}

const fetchTestingDevices = (page_no: number, { name, type = "" }: TestFilter) =>
  request("getTestingDevices", { query: { page_no, page_size: PAGE_SIZE, device_name: name, device_type: type } });

function typeOptions(types: Record<string, DeviceTypeRecord>): { title: string; value: number | "" }[] {
  const named = Object.values(types).map((type) => ({ title: type.device_name || "设备", value: type.device_type }));
  named.sort((a, b) => compareTexts(a.title, b.title));
  return [{ title: "全部", value: "" }, ...named];
}

const renderDevice = (device: DeviceRecord, index: number) => (
  <DeviceCard2
    info={device}
    onPress={() => navigate("DeviceDetail", { deviceID: device.device_id, deviceType: device.device_type, index })}
  />
);

/** The testers' tab: the devices that are under test. */
export function HardwareTest() {
  const types = useAppSelector((state) => state.deviceTypeMap);
  const filter = useFilter<TestFilter>({ name: "" });
  const devices = usePagedList((page_no) => fetchTestingDevices(page_no, filter.value), {
    query: filter,
    keyOf: (device) => device.device_id,
  });

  return (
    <ThemeBackgroundContainer>
      <ShadowBox style={styles.header}>
        <Nav title="硬件测试" left={null} look="plain" />
        <View style={styles.filters}>
          <SearchBar placeholder="设备名称" onSubmit={(name) => filter.choose({ name })} style={styles.search} />
          <FilterChoice
            placeholder="设备类型"
            options={typeOptions(types)}
            value={filter.value.type}
            onChoose={(type) => filter.choose({ type })}
          />
        </View>
      </ShadowBox>
      <PagedList list={devices} cards empty="没有找到测试中的设备" endText="我是底线" renderItem={renderDevice} />
    </ThemeBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, borderRadius: 0, borderBottomLeftRadius: radius.l, borderBottomRightRadius: radius.l },
  filters: { flexDirection: "row", gap: space.l, paddingHorizontal: space.l, paddingBottom: space.m },
  search: { flex: 1 },
});
