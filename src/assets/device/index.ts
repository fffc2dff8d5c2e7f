// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import DeviceTypeC from "./c.png";
import DeviceTypeGateway from "./gateway.png";
import DeviceTypeKV1 from "./kv1.png";
import DeviceTypeKV2 from "./kv2.png";
import DeviceTypeNode from "./node.png";
import DeviceTypePW1 from "./pw1.png";
import DeviceTypeRX1 from "./rx1.png";
import DeviceTypeSnare4 from "./snare4.png";
import DeviceTypeToVin from "./to_vin.png";
import DeviceTypeVesk from "./vesk.png";
import DeviceTypeZ1 from "./z1.png";

/**
 * The keys carry a `DeviceType` prefix that the file names lack: `DeviceTypeKV1` comes from
 * kv1.png. The prefix keeps short names such as `Node` or `Gateway` distinct once the table is
 * spread into the flat `ImageAssets`. Letter case matters in a lookup, so `DeviceTypeRX1` is a key
 * here while the map markers and product photos spell theirs `Rx1`.
 */
export const deviceTypes = {
  DeviceTypeKV1,
  DeviceTypeKV2,
  DeviceTypeRX1,
  DeviceTypePW1,
  DeviceTypeZ1,
  DeviceTypeGateway,
  DeviceTypeNode,
  DeviceTypeToVin,
  DeviceTypeSnare4,
  DeviceTypeVesk,
  DeviceTypeC,
} as const;
