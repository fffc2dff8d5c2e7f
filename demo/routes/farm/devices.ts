import { fieldsOf, listOf, textIn } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { Device } from "../../world/devices";
import { ownFarm, ownLand } from "./own";

/** The devices that a list names. One that does not fit refuses the whole request. */
function devicesIn({ world }: Call, list: unknown, fits: (device: Device) => boolean, otherwise: string) {
  const devices = listOf(list).map((item) => world.device(fieldsOf<Device>(item).device_id));
  return devices.every(fits) ? devices : refuse(400, otherwise);
}

export const farmDeviceRoutes = [
  route("POST /farm/device/v2/bind/:farm_id", (call) => {
    const { id } = ownFarm(call, call.params.farm_id);
    const isFree = ({ owner_id, farm_id }: Device) => owner_id === call.user.user_id && !farm_id;
    for (const device of devicesIn(call, call.body, isFree, "只能添加自己未绑定农场的设备")) device.farm_id = id;
  }),

  route("DELETE /farm/device/v2/bind/:farm_id", (call) => {
    const { id } = ownFarm(call, call.params.farm_id);
    for (const device of devicesIn(call, call.body, ({ farm_id }) => farm_id === id, "设备不在此农场"))
      Object.assign(device, { farm_id: null, land_id: null });
  }),

  route("POST /farm/landparcel/device/bind", (call) => {
    const { land_parcel_id, device_list } = fieldsOf<{ land_parcel_id: string; device_list: unknown }>(call.body);
    const land = ownLand(call, land_parcel_id);
    for (const device of devicesIn(call, device_list, ({ farm_id }) => farm_id === land.farm_id, "设备不在此农场"))
      device.land_id = land.land_parcel_id;
  }),

  route("DELETE /farm/landparcel/device/unbind", (call) => {
    const land = ownLand(call, textIn(call.query, "land_parcel_id"));
    const device = call.world.device(textIn(call.query, "device_id"));
    if (device.land_id !== land.land_parcel_id) refuse(400, "设备不在此地块");
    device.land_id = null;
  }),
];
