import { StyleSheet } from "react-native";
import { Constants, confirmRemoval, emit, navigate, rowsOf, unbindDevice, useAppEvent, useLoad, write } from "@/common";
import { deviceName, LoadState, Section, SectionLink, ShadowBox } from "@/components";
import type { DeviceRecord } from "@/records";
import { BoundNodeRow } from "./BoundNodeRow";
import { fetchNodes } from "./requests";

const SHOWN = 2;

/** The first nodes of one type under a gateway, on the gateway's page. */
export function BindedNodeSection({ gatewayID, nodeType }: { gatewayID: string; nodeType: number }) {
  const load = useLoad(() => fetchNodes(gatewayID, nodeType, { page_no: 0, page_size: SHOWN }), {
    query: [gatewayID, nodeType],
  });
  const nodes = rowsOf(load.data?.data_list).slice(0, SHOWN);
  useAppEvent("refresh_gateway_binded_nodelist", load.reload);

  const unbind = async (node: DeviceRecord) => {
    if (!(await confirmRemoval(`是否删除节点 ${deviceName(node)} ?`))) return;
    await write(unbindDevice(node), { message: "删除成功" });
    // Also after a failure: the server may have done it, and only its answer was lost.
    emit("refresh_device_manager");
    await load.reload();
  };

  return (
    <Section
      cards
      title={nodeType === Constants.POWERED_NODE ? "已绑定长供电节点" : "已绑定电池型节点"}
      accessory={<SectionLink title="更多" onPress={() => navigate("BindedNodeList", { gatewayID, nodeType })} />}
    >
      <ShadowBox style={styles.card}>
        <LoadState load={load} isEmpty={nodes.length === 0} empty="暂无节点" size="line">
          {nodes.map((node) => (
            <BoundNodeRow key={node.device_id} node={node} onDelete={() => unbind(node)} />
          ))}
        </LoadState>
      </ShadowBox>
    </Section>
  );
}

const styles = StyleSheet.create({ card: { overflow: "hidden" } });
