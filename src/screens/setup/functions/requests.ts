import { request, rowsOf } from "@/common";
import type { SensorConfigRecord } from "@/records";

/** The classes of the catalogue. */
export const CATALOG = { node: 1, z1: 2 } as const;

export const fetchCatalog = (classID: number) => request("getSensorListByClassID", { path: [classID] });

/** The catalogue entry of a node's function. */
export const fetchSensorByVersion = (version: number | undefined) =>
  request("getSensorDetailByVersion", { path: [`S${version}`, CATALOG.node] });

/** All functions of a node. A Z1 unit is its own gateway. */
export async function fetchFunctions(gatewayID: string, deviceID: string) {
  const answer = await request("getNodeConfigureV2", { path: [gatewayID, deviceID] });
  return { ...answer, data: rowsOf(answer.data?.sensor_config_list) };
}

/** Replaces all that the node has. */
export const saveNodeFunctions = (gate_id: string, node_id: string, sensor_config_dto: SensorConfigRecord[]) =>
  request("saveNodeConfigure", { body: { gate_id, node_id, sensor_config_dto } });

/** Replaces all that the unit has. */
export const saveZ1Functions = (device_id: string, sensor_config_dto: SensorConfigRecord[]) =>
  request("saveZ1SensorConfig", { body: { device_id, sensor_config_dto } });
