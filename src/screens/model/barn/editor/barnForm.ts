import { rowsOf } from "@/common";
import type { BarnDeviceRef, BarnRecord } from "@/records";

/** It is saved whole: a device that it lacks is unbound. */
export interface BarnForm {
  farm_id: string;
  layer_list: { layer_name: string; order_value: number; device_list: BarnDeviceRef[] }[];
  room_desc: string;
  /** Empty for a new barn. */
  room_id: string;
  room_name: string;
}

const NEW_LAYERS = ["上层设备", "中层设备", "下层设备"];

export const newBarnForm = (farm_id: string): BarnForm => ({
  farm_id,
  layer_list: NEW_LAYERS.map((layer_name, order_value) => ({ layer_name, order_value, device_list: [] })),
  room_desc: "",
  room_id: "",
  room_name: "",
});

export const formOfBarn = (barn: BarnRecord, askedID: string): BarnForm => ({
  farm_id: barn.farm_id ?? "",
  layer_list: rowsOf(barn.layer_list).map(({ layer_name, order_value, device_list }) => ({
    layer_name,
    order_value,
    device_list: rowsOf(device_list),
  })),
  room_desc: barn.room_desc ?? "",
  // Without an id the server would make a second barn.
  room_id: barn.id || askedID,
  room_name: barn.room_name ?? "",
});

function withLayer(form: BarnForm, position: number, change: (held: BarnDeviceRef[]) => BarnDeviceRef[]): BarnForm {
  const layer_list = form.layer_list.map((layer, index) =>
    index === position ? { ...layer, device_list: change(layer.device_list) } : layer,
  );
  return { ...form, layer_list };
}

/** Devices that this layer has already are skipped; one may sit in several layers. */
export const withDevices = (form: BarnForm, position: number, devices: BarnDeviceRef[]) =>
  withLayer(form, position, (held) => [
    ...held,
    ...devices.filter(({ device_id }) => held.every((other) => other.device_id !== device_id)),
  ]);

export const withoutDevice = (form: BarnForm, position: number, device: BarnDeviceRef) =>
  withLayer(form, position, (held) => held.filter((other) => other !== device));
