import type {
  CollectDataRecord,
  CollectTarget,
  DeviceRef,
  ResultRecord,
  SensorLatestRecord,
  SensorTarget,
} from "@/records";
import { VESK, Z1 } from "../constants/devices";
import { request } from "../request/request";
import type { TimeSpan } from "../utils/dates";
import { rowsOf } from "../utils/values";
import { latestQuery, selectCollectEndpoint, sensorTarget } from "./targets";

/** `request`, or something that puts its requests in order. */
export type Get = typeof request;

type Paging = { page_no: number; page_size: number };

/** The requests for collected data, sent through `get`: for a caller that queues its requests. */
export function collectedThrough(get: Get) {
  /** One record for a plain device, a list of `SensorLatestRecord` for one with sensors, a gateway's list of nodes. */
  const latest = <Data = CollectDataRecord>(device: DeviceRef) =>
    get("getLatestCollectionDataV2", { query: latestQuery(device) }) as Promise<ResultRecord<Data>>;

  /** The configured functions of a node or a Z1 unit, under the ids that the latest values give them. */
  async function functionsOf({ device_id, device_type }: DeviceRef): Promise<ResultRecord<SensorLatestRecord[]>> {
    const isZ1 = device_type === Z1;
    const answer = await (isZ1
      ? get("getNodeConfigure", { path: [device_id, device_id] })
      : get("getSensorsOfNode", { path: [device_id] }));
    const data = rowsOf(answer.data).map((row) => ({
      sensor_id: `${isZ1 ? "Z" : "S"}${row.sensor_version}`,
      sensor_name: row.sensor_name,
      config_name: row.config_name,
    }));
    return { ...answer, data };
  }

  return {
    latest,

    /** A device's state, place and newest photo. */
    brief: ({ device_id, device_type }: DeviceRef) =>
      get("getDeviceBrief", { path: [device_id, device_type, "latest", "image", "location"] }),

    /** One target for each sensor of a device that `hasSensors`, in the server's order. */
    async sensors(device: DeviceRef): Promise<ResultRecord<SensorTarget[]>> {
      const isStation = device.device_type === VESK;
      const answer = await (isStation ? latest<SensorLatestRecord[]>(device) : functionsOf(device));
      const data = rowsOf(answer.data).map((sensor) => {
        const { sensor_name, config_name } = sensor;
        const device_name = (!isStation && config_name) || sensor_name;
        return { ...sensorTarget(device, sensor), device_name, sensor_name, config_name };
      });
      return { ...answer, data };
    },

    /** A page of what was collected, newest first. A large one may need more than the usual time limit. */
    history(target: CollectTarget, span: TimeSpan, paging: Paging, timeout?: number) {
      const { endpoint, keys } = selectCollectEndpoint(target, "history");
      return get(endpoint, { query: { device_type: target.device_type, ...paging, ...span, ...keys }, timeout });
    },

    /** Minimum, maximum, sum and average of each day or month. */
    statistics(target: CollectTarget, kind: "daily" | "monthly", span: TimeSpan) {
      const { endpoint, keys } = selectCollectEndpoint(target, kind);
      return get(endpoint, { query: { device_type: target.device_type, ...span, ...keys } });
    },

    /** A page of a camera's full-day videos. */
    videos: ({ device_id, device_type }: DeviceRef, span: TimeSpan, paging: Paging) =>
      get("getHistoryVideoV2", { query: { device_type, device_id, ...span, ...paging } }),
  };
}

/** What devices collect, asked at the endpoints of each device's family. */
export const Collected = collectedThrough(request);
