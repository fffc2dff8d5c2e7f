import { useState } from "react";
import { StyleSheet } from "react-native";
import { request, space, useFilter, useNav, usePagedList, useParams, useTicks } from "@/common";
import { Button, DeviceCardBG2, DeviceCardList, DeviceTypeDrawer, NavButton, Page, SearchBar } from "@/components";

const KINDS = {
  controlDevice: { title: "选择联动设备", endpoint: "getLinkageControlDeviceList" },
  collectDevice: { title: "选择采集设备", endpoint: "getLinkageCollectDeviceList" },
} as const;

/** Picks devices for a linkage rule. What is ticked stays so through every search and filter. */
export function LinkageDeviceSelector() {
  const { type, callback } = useParams("LinkageDeviceSelector");
  const { title, endpoint } = KINDS[type];
  const { close } = useNav();
  const [typed, setTyped] = useState("");
  const [drawerOpen, setDrawerOpen] = useState(false);
  const filter = useFilter<{ name?: string; device_type?: number }>({ name: undefined, device_type: undefined });
  const devices = usePagedList((page_no) => request(endpoint, { query: { page_no, page_size: 50, ...filter.value } }), {
    query: filter,
    keyOf: (device) => device.device_id,
  });
  const ticks = useTicks(devices);

  const chooseType = (device_type: number | undefined) => {
    setTyped("");
    filter.choose({ name: undefined, device_type });
  };

  const confirm = () => {
    if (ticks.count > 0) close(() => callback(ticks.inTickOrder()));
  };

  return (
    <Page
      title={title}
      right={
        type === "collectDevice" && (
          <NavButton label="筛选" icon="FilterMode" onPress={() => setDrawerOpen(!drawerOpen)} />
        )
      }
      footer={<Button title={`确定添加 (${ticks.count})`} onPress={confirm} />}
    >
      <SearchBar
        placeholder="输入设备名称查找"
        value={typed}
        onChangeText={setTyped}
        onSubmit={(text) => filter.choose({ name: text.trim() || undefined })}
        style={styles.search}
      />
      <DeviceTypeDrawer
        filled
        open={drawerOpen}
        type={filter.value.device_type}
        onChange={chooseType}
        onClose={() => setDrawerOpen(false)}
      >
        <DeviceCardList
          list={devices}
          renderItem={(device) => (
            <DeviceCardBG2 info={device} selected={ticks.has(device)} onPress={() => ticks.toggle(device)} />
          )}
        />
      </DeviceTypeDrawer>
    </Page>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: space.l, marginVertical: space.s } });
