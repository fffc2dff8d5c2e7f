import { useState } from "react";
import { Animated } from "react-native";
import { confirmRemoval, openDevice, rem, usePagedList, useParams, useTicks, write } from "@/common";
import { Button, between, DeviceCardBG2, NavButton, Page, PagedList, useReveal } from "@/components";
import { fetchDevices, keyOfDevice, unbindFromFarm } from "./requests";

/** A farm's devices of one type: to open them, or to take some off the farm. */
export function FarmDeviceManager() {
  const { farm_id, device_type, refreshDeviceStat } = useParams("FarmDeviceManager");
  const [editing, setEditing] = useState(false);
  const devices = usePagedList((page_no) => fetchDevices(page_no, { farm_id, device_type }), { keyOf: keyOfDevice });
  const ticks = useTicks(devices, { query: editing });
  const bar = useReveal(editing);

  const onUnbind = async () => {
    const chosen = ticks.listed();
    if (!(await confirmRemoval(`是否解绑这 ${chosen.length} 台设备 ?`, "解绑"))) return;
    if (!(await write(unbindFromFarm(farm_id, chosen)))) return;
    ticks.clear();
    devices.remove(...chosen.map(keyOfDevice));
    refreshDeviceStat?.();
  };

  return (
    <Page
      title="农场设备管理"
      right={<NavButton label={editing ? "完成" : "管理"} bold={editing} onPress={() => setEditing(!editing)} />}
      footer={
        bar.present && (
          <Animated.View style={{ transform: [{ translateY: between(bar.progress, rem(64), 0) }] }}>
            <Button title={`确定解绑 (${ticks.count})`} kind="danger" disabled={ticks.count === 0} onPress={onUnbind} />
          </Animated.View>
        )
      }
    >
      <PagedList
        list={devices}
        cards
        pull={false}
        empty="农场里没有此类设备"
        renderItem={(device) => (
          <DeviceCardBG2
            info={device}
            selected={editing ? ticks.has(device) : undefined}
            onPress={() => (editing ? ticks.toggle(device) : openDevice(device))}
          />
        )}
      />
    </Page>
  );
}
