import { fieldsOf } from "../../input";
import { route } from "../../route";
import { measuredTypes, type Source, sourcesOf } from "../../world/collected";
import { readableDevice } from "./readable";

type Asked = Record<"vesk_id_list" | "node_id_list" | "transfer_id_list", string[]> & { device_type_list: number[] };

const warnFields = (source: Source) => ({
  device_warn_field_list: measuredTypes(source).map((data_type) => ({ data_type })),
});

export const warnFieldRoutes = [
  route("POST /device/field/config/multiple", (call) => {
    const { world } = call;
    const asked = fieldsOf<Asked>(call.body);

    const sensorsOf = (id: string) =>
      Object.fromEntries(sourcesOf(world, readableDevice(call, id)).map((one) => [one.sensor_id, warnFields(one)]));
    const byId = (ids: string[] = []) => Object.fromEntries(ids.map((id) => [id, sensorsOf(id)]));
    // Devices without sensors all collect what the first of their type does.
    const ofType = (type: number) =>
      world
        .devicesWhere(({ device_type }) => device_type === type)
        .slice(0, 1)
        .flatMap((device) => sourcesOf(world, device))
        .map((source) => [type, warnFields(source)]);

    return {
      fix_device_config_list: Object.fromEntries(asked.device_type_list?.flatMap(ofType) ?? []),
      node_field_config_list: byId(asked.node_id_list),
      transfer_field_config_list: byId(asked.transfer_id_list),
      vesk_field_config_list: byId(asked.vesk_id_list),
    };
  }),
];
