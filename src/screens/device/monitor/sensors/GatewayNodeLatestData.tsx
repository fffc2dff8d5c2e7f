import { useState } from "react";
import { Collected, chooseOne, rowsOf, useLoad } from "@/common";
import { deviceName, LoadState, Section, SectionLink } from "@/components";
import type { DeviceRef, GatewayNodeLatestRecord } from "@/records";
import { SensorLatestCards } from "./SensorLatestCards";

/** The latest values of the nodes under a gateway, one node at a time. */
export function GatewayNodeLatestData({ device }: { device: DeviceRef }) {
  const latest = useLoad(() => Collected.latest<GatewayNodeLatestRecord[]>(device), {
    query: device.device_id,
    live: true,
  });
  const [chosen, setChosen] = useState<string>();
  const nodes = rowsOf(latest.data);
  // By its id: the next answer may list the nodes in another order.
  const node = nodes.find(({ device_id }) => device_id === chosen) ?? nodes[0];

  if (!node) {
    return (
      <Section>
        <LoadState load={latest} isEmpty empty="暂无节点" size="line" />
      </Section>
    );
  }

  const sensors = rowsOf(node.data);
  const choose = () => chooseOne(nodes, deviceName, node, ({ device_id }) => setChosen(device_id));
  return (
    <Section title={deviceName(node)} accessory={<SectionLink title="选择节点" onPress={choose} />}>
      <SensorLatestCards device={node} sensors={sensors} />
      <LoadState load={latest} isEmpty={sensors.length === 0} empty="暂无传感器数据" size="line" />
    </Section>
  );
}
