import { route } from "../../route";
import { DATA_TYPES, DEVICE_TYPE_NAMES } from "../../world/dictionaries";

export const dictionaryRoutes = [
  route("GET /common/collection/datatype/list", () => [...DATA_TYPES.values()]),
  route("GET /common/device/type/list", () =>
    [...DEVICE_TYPE_NAMES].map(([device_type, device_name]) => ({ device_type, device_name })),
  ),
];
