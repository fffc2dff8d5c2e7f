import { devices } from "../kit/figures.mjs";
import { drawing } from "../kit/svg.mjs";
import { centred, strokes } from "../kit/symbols.mjs";

const device = (figure) => drawing(48, 48, centred(24, 24, 48, strokes(figure)));

export const deviceTypes = {
  folder: "device",
  table: "deviceTypes",
  family: "DeviceType",
  pictures: {
    DeviceTypeKV1: device(devices.bulletCamera),
    DeviceTypeKV2: device(devices.solarCamera),
    DeviceTypeRX1: device(devices.domeCamera),
    DeviceTypePW1: device(devices.panoramaCamera),
    DeviceTypeZ1: device(devices.sensorCamera),
    DeviceTypeGateway: device(devices.gateway),
    DeviceTypeNode: device(devices.node),
    DeviceTypeToVin: device(devices.display),
    DeviceTypeSnare4: device(devices.insectTrap),
    DeviceTypeVesk: device(devices.weatherStation),
    DeviceTypeC: device(devices.controller),
  },
};
