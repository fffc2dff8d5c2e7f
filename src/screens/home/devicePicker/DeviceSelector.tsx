import { fetchDevicesOfType, toast, useFilter, usePagedList } from "@/common";
import { DeviceCardList, deviceName, Picture, PopPage, type PopPageProps } from "@/components";
import type { DeviceRecord, DeviceTypeGroupRecord } from "@/records";
import { DeviceNameSearchBar } from "./DeviceNameSearchBar";
import { PickerRow } from "./PickerRow";

const PAGE_SIZE = 50;

interface DeviceSelectorProps extends Pick<PopPageProps, "frame" | "onBack"> {
  group: DeviceTypeGroupRecord;
  /** The device with the check mark; it may belong to another group. */
  marked?: DeviceRecord;
  onMark: (device?: DeviceRecord) => void;
  onConfirm: (device: DeviceRecord) => void;
}

/** The picker's second step: the devices of one group. */
export function DeviceSelector({ group, marked, onMark, onConfirm, ...page }: DeviceSelectorProps) {
  const filter = useFilter({ name: "" });
  const devices = usePagedList(
    (page_no) => fetchDevicesOfType(group, { page_no, page_size: PAGE_SIZE, ...filter.value }),
    {
      query: filter,
      keyOf: (device) => device.device_id,
    },
  );
  const isMarked = (device: DeviceRecord) => device.device_id === marked?.device_id;

  const confirm = () => (marked && devices.rows.some(isMarked) ? onConfirm(marked) : toast("请选择一个设备"));

  return (
    <PopPage {...page} title="选择设备" onReset={() => onMark(undefined)} onConfirm={confirm}>
      <DeviceNameSearchBar onSearch={(name) => filter.choose({ name })} />
      <DeviceCardList
        list={devices}
        renderItem={(device) => (
          <PickerRow
            role="radio"
            aria-checked={isMarked(device)}
            title={deviceName(device)}
            icon={isMarked(device) && <Picture name="CheckMark" size={20} tint="textActive" />}
            onPress={() => onMark(device)}
          />
        )}
      />
    </PopPage>
  );
}
