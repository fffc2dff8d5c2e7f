import { Constants, type Loaded, Utils } from "@/common";
import type { DeviceBriefRecord, DevicePointRecord } from "@/records";
import { CardFrame, CardWaiting } from "./CardFrame";
import { DeviceSummary, nameOf } from "./DeviceSummary";
import { openDevice } from "./openDevice";

interface DeviceCardProps {
  device: DevicePointRecord;
  brief: Loaded<DeviceBriefRecord>;
  onClose: () => void;
}

export function DiscoveryDeviceCard({ device, brief, onClose }: DeviceCardProps) {
  const type = device.device_type;
  const isThere = !brief.loading && !brief.error;
  return (
    <CardFrame
      label={`查看设备 ${isThere ? nameOf(brief.data) : ""}`}
      onPress={() => openDevice(device, brief, device.owner)}
      onClose={onClose}
    >
      {isThere ? (
        <DeviceSummary
          type={type}
          brief={brief.data}
          withPhoto={Utils.isDeviceHasCamera(type) || type === Constants.KV2}
        />
      ) : (
        <CardWaiting failed={!brief.loading} />
      )}
    </CardFrame>
  );
}
