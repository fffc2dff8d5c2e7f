import { passes } from "../../input";
import { route } from "../../route";
import { DATA_TYPES, DEVICE_TYPE_NAMES, UNITS } from "../../world/dictionaries";

export const dictionaryRoutes = [
  route("GET /common/collection/datatype/list", () => [...DATA_TYPES.values()]),
  route("GET /common/device/type/list", () =>
    [...DEVICE_TYPE_NAMES].map(([device_type, device_name]) => ({ device_type, device_name })),
  ),
  route("GET /common/unit", ({ query }) => UNITS.filter((unit) => passes(query, "unit_type", unit.unit_type))),
];
