import { Constants, emit, fetchDeviceRelation, read, request, sendOnce, toast, Utils, writeOrAsk } from "@/common";
import type { DeviceRef, ScannedDeviceRecord } from "@/records";

export const isNode = ({ device_type }: DeviceRef) =>
  device_type === Constants.BATTERY_NODE || device_type === Constants.POWERED_NODE;

/** These devices do not report where they stand, so the installer tells it. */
export const needsPlace = (device: DeviceRef) => isNode(device) || device.device_type === Constants.TV;

/** A label with what the server knows of its device laid over it; nothing after a refusal, which is told. */
export async function describeDevice(label: ScannedDeviceRecord): Promise<ScannedDeviceRecord | undefined> {
  const path = [label.device_id, label.device_type];
  const answer = await read(request("getDeviceBaseInfo", { path }));
  return answer ? { ...label, ...answer.data } : undefined;
}

/** Makes the device the user's, tells them how it went, and answers whether it is. */
export async function bindDeviceToUser(device: ScannedDeviceRecord): Promise<boolean> {
  if (Utils.isEmpty(device.device_id)) {
    toast("设备编号为空");
    return false;
  }
  const path = [device.device_id, device.device_type];
  const query = {
    device_name: device.device_name ?? "",
    parent_id: device.parent_device_id || undefined,
    gps_x: device.gps_x || undefined,
    gps_y: device.gps_y || undefined,
  };
  const isOwn = async () => (await fetchDeviceRelation(device)).data?.owner === 1;
  // The place is measured anew for each try, and never twice the same.
  const content = [query.device_name, query.parent_id];
  const bind = () => sendOnce(`bind ${device.device_id}`, content, request("bindDeviceToUser", { path, query }), isOwn);
  // The dialog with its name and place has closed, and the label may be up on a mast.
  if (!(await writeOrAsk(bind, { success: "添加成功!" }))) return false;
  emit("refresh_device_manager");
  emit("refresh_gateway_binded_nodelist");
  return true;
}
