import { Constants, type Loaded, message, navigate } from "@/common";
import type { DeviceBriefRecord, DeviceRef } from "@/records";

const OWN_OR_AUTHORISED = [1, 2];

/** Opens a device's page. A controller's is only for its owner and those he has authorised, by `owner` or else the brief. */
export function openDevice({ device_id, device_type }: DeviceRef, brief: Loaded<DeviceBriefRecord>, owner?: number) {
  if (device_type !== Constants.CONTROLLER) return navigate("DeviceMonitor", { device: { device_id, device_type } });

  const relation = owner ?? brief.data?.owner;
  if (OWN_OR_AUTHORISED.includes(Number(relation))) navigate("ControllerDetail", { deviceID: device_id });
  else if (relation !== undefined || !brief.loading) message("您暂无权限查看哦");
}
