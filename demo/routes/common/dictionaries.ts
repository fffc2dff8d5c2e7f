import { passes } from "../../input";
import { route } from "../../route";
import { DATA_TYPES, DEVICE_TYPE_NAMES, UNITS } from "../../world/dictionaries";

export const dictionaryRoutes = [
  route("GET /common/collection/datatype/list", ({ world }) =>
    [...DATA_TYPES.values()].filter(({ type }) => !world.options.unexplained?.dataTypes.includes(type)),
  ),
  route("GET /common/device/type/list", ({ world }) =>
    [...DEVICE_TYPE_NAMES]
      .filter(([type]) => !world.options.unexplained?.deviceTypes.includes(type))
      .map(([device_type, device_name]) => ({ device_type, device_name })),
  ),
  route("GET /common/unit", ({ query }) => UNITS.filter((unit) => passes(query, "unit_type", unit.unit_type))),
];
