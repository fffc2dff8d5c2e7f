import { useState } from "react";
import { usePagedList, useTicks, write } from "@/common";
import { Button, DeviceCardBG2, DeviceTypeDrawer, NavButton, Page, PagedList } from "@/components";
import type { DeviceRecord, PagedListRecord, ResultRecord } from "@/records";
import { keyOfDevice } from "./requests";

interface DeviceBindPickerProps {
  /** The empty text asks for all types. */
  getDevice: (page_no: number, device_type: number | "") => Promise<ResultRecord<PagedListRecord<DeviceRecord>>>;
  bindDevice: (devices: DeviceRecord[]) => Promise<ResultRecord>;
  onBound?: () => void;
}

/** A page on which devices are ticked and added to something. It stays open, with those that are left. */
export function DeviceBindPicker({ getDevice, bindDevice, onBound }: DeviceBindPickerProps) {
  const [type, setType] = useState<number>();
  const [filtering, setFiltering] = useState(false);
  const devices = usePagedList((page_no) => getDevice(page_no, type ?? ""), { keyOf: keyOfDevice, query: type });
  const ticks = useTicks(devices, { query: type });

  const bind = async () => {
    const chosen = ticks.listed();
    if (!(await write(bindDevice(chosen)))) return;
    ticks.clear();
    devices.remove(...chosen.map(keyOfDevice));
    onBound?.();
  };

  return (
    <Page
      title="设备选择"
      right={<NavButton label="按类型筛选" icon="FilterMode" onPress={() => setFiltering(!filtering)} />}
      footer={<Button title={`确定添加 (${ticks.count})`} disabled={ticks.count === 0} onPress={bind} />}
    >
      <DeviceTypeDrawer open={filtering} onClose={() => setFiltering(false)} type={type} onChange={setType}>
        <PagedList
          list={devices}
          cards
          pull={false}
          empty="空"
          renderItem={(device) => (
            <DeviceCardBG2 info={device} selected={ticks.has(device)} onPress={() => ticks.toggle(device)} />
          )}
        />
      </DeviceTypeDrawer>
    </Page>
  );
}
