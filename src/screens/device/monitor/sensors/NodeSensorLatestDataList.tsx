import { Collected, rowsOf, useLoad } from "@/common";
import { LoadState, Section } from "@/components";
import type { DeviceRef, SensorLatestRecord } from "@/records";
import { SensorLatestCards } from "./SensorLatestCards";

/** The latest values of a device that collects through sensors. */
export function NodeSensorLatestDataList({ device }: { device: DeviceRef }) {
  const latest = useLoad(() => Collected.latest<SensorLatestRecord[]>(device), { query: device.device_id, live: true });
  const sensors = rowsOf(latest.data);
  return (
    <Section>
      <SensorLatestCards device={device} sensors={sensors} />
      <LoadState load={latest} isEmpty={sensors.length === 0} empty="暂无传感器数据" size="line" />
    </Section>
  );
}
