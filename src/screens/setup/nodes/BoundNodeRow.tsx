import { NavigationServices } from "@/common";
import { DetailRow, DeviceBadge, deviceName } from "@/components";
import type { DeviceRecord } from "@/records";

/** A node under a gateway: a tap opens its own page above the gateway's, a swipe uncovers the bin. */
export function BoundNodeRow({ node, onDelete }: { node: DeviceRecord; onDelete: () => unknown }) {
  const { device_id, device_type, version } = node;
  const goNodeDetail = () => NavigationServices.push("DeviceDetail", { deviceID: device_id, deviceType: device_type });
  return (
    <DetailRow
      picture={<DeviceBadge type={device_type} version={version} online />}
      title={deviceName(node)}
      detail={device_id}
      deleteIcon="GarbageDelete"
      onPress={goNodeDetail}
      onDelete={onDelete}
    />
  );
}
