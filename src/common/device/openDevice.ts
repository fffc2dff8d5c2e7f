import type { DeviceRef } from "@/records";
import { CONTROLLER } from "../constants/devices";
import { message } from "../feedback";
import { navigate } from "../navigation/NavigationServices";

const OWN_OR_AUTHORISED = [1, 2];

/** Opens the page of a device. */
export function openDevice({ device_id, device_type }: DeviceRef) {
  if (device_type === CONTROLLER) navigate("ControllerDetail", { deviceID: device_id });
  else navigate("DeviceMonitor", { device: { device_id, device_type } });
}

/** Opens a device that may be anybody's: a controller is only for its owner and authorised users. */
export function openIfAllowed(device: DeviceRef, owner: number | undefined, isLoading: boolean) {
  if (device.device_type !== CONTROLLER || OWN_OR_AUTHORISED.includes(Number(owner))) openDevice(device);
  else if (owner !== undefined || !isLoading) message("您暂无权限查看哦");
}
