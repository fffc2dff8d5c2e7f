import { askToDelete, navigate } from "@/common";
import { ActionRow } from "@/components";
import { mergeDevicesById, type NamedDevice } from "./linkageDraft";
import { type DraftProps, EntryRow, RuleBlock } from "./parts";

/** The devices that a rule switches, and those whose data it watches. */
export function LinkageDeviceConfig({ draft: { controlDevices, collectDevices }, onChange }: DraftProps) {
  const pickControlDevices = () =>
    navigate("LinkageDeviceSelector", {
      type: "controlDevice",
      callback: (picked) => onChange({ controlDevices: mergeDevicesById(controlDevices, picked) }),
    });
  const pickCollectDevices = () =>
    navigate("LinkageDeviceSelector", {
      type: "collectDevice",
      callback: (picked) => onChange({ collectDevices: mergeDevicesById(collectDevices, picked) }),
    });

  return (
    <RuleBlock title="联动设备组" icons={["LinkageEquipment01", "IconLinkage", "LinkageEquipment02"]}>
      <Devices
        title="联动设备"
        devices={controlDevices}
        onPick={pickControlDevices}
        onChange={(left) => onChange({ controlDevices: left })}
      />
      <Devices
        title="采集设备"
        devices={collectDevices}
        onPick={pickCollectDevices}
        onChange={(left) => onChange({ collectDevices: left })}
      />
    </RuleBlock>
  );
}

interface DevicesProps<Device> {
  title: string;
  devices: Device[];
  onPick: () => void;
  onChange: (left: Device[]) => void;
}

const nameOf = ({ name, device_id }: NamedDevice) => name || device_id;

function Devices<Device extends NamedDevice>({ title, devices, onPick, onChange }: DevicesProps<Device>) {
  const remove = (device: Device) =>
    askToDelete("提示", `是否删除${title}：${nameOf(device)}`, () =>
      onChange(devices.filter((other) => other !== device)),
    );

  return (
    <>
      <ActionRow
        title={title}
        placeholder="请选择"
        value={devices.length > 0 && `${devices.length}台`}
        onPress={onPick}
      />
      {devices.map((device) => (
        <EntryRow key={device.device_id} title={nameOf(device)} onPress={onPick} onDelete={() => remove(device)} />
      ))}
    </>
  );
}
