import { navigate, read, request, toast } from "@/common";
import type { BarnDeviceRef, ScannedDeviceRecord, UserCardRecord } from "@/records";

const BY_SCANNING = 0;

type FarmID = string | null | undefined;

/** The scanned device, if the server allows it in a barn of this farm. */
async function allowedDevice(scanned: ScannedDeviceRecord | UserCardRecord, farmID: FarmID) {
  if ("user_id" in scanned) return void toast("未知二维码");
  const { device_id, device_type, device_name, name } = scanned;
  const allowed = await read(request("canDeviceBindToBarn", { path: [farmID, device_id] }), { cover: false });
  return allowed ? { device_id, device_type, device_name: device_name ?? name ?? "" } : undefined;
}

/** Gets devices for a layer by the method chosen in the `BindMethodModal`. */
export function askForDevices(method: number, farmID: FarmID, onDevices: (devices: BarnDeviceRef[]) => void) {
  if (method !== BY_SCANNING) return navigate("BarnDeviceSelect", { callback: onDevices });
  navigate("QRCodeScanner", {
    justReturnDeviceInfo: true,
    async callback(scanned) {
      const device = await allowedDevice(scanned, farmID);
      if (device) onDevices([device]);
    },
  });
}
