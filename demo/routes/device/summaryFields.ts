import { numberIn } from "../../input";
import { route } from "../../route";
import { sourceNamed, statisticTypes } from "../../world/collected";
import { DATA_TYPES } from "../../world/dictionaries";

export const summaryFieldRoutes = [
  // The data types that have statistics belong to a device type and a sensor, not to one device. The time heads them.
  route("GET /device/field/config", ({ world, query }) => {
    const type = numberIn(query, "device_type");
    const [source] = world
      .devicesWhere(({ device_type }) => device_type === type)
      .flatMap((device) => sourceNamed(world, device, query.get("sensor_version")) ?? []);
    const types = source ? [0, ...statisticTypes(source)] : [];
    return { summary_field_list: types.map((data_type) => ({ data_type, name: DATA_TYPES.get(data_type)?.name })) };
  }),
];
