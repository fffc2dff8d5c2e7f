import { confirmRemoval, emit, unbindDevice, usePagedList, useParams, write } from "@/common";
import { deviceName, Page, PagedList } from "@/components";
import type { DeviceRecord } from "@/records";
import { BoundNodeRow } from "./BoundNodeRow";
import { fetchNodes } from "./requests";

/** All nodes of one type under a gateway. */
export function BindedNodeList() {
  const { gatewayID, nodeType } = useParams("BindedNodeList");
  const nodes = usePagedList((page_no) => fetchNodes(gatewayID, nodeType, { page_no, page_size: 20 }), {
    query: [gatewayID, nodeType],
    keyOf: (node) => node.device_id,
  });

  const unbind = async (node: DeviceRecord) => {
    if (!(await confirmRemoval(`是否删除 ${deviceName(node)} ?`, "删除"))) return;
    if (!(await write(unbindDevice(node), { message: "删除成功！" }))) return;
    nodes.remove(node.device_id);
    emit("refresh_gateway_binded_nodelist");
    emit("refresh_device_manager");
  };

  return (
    <Page title="已绑节点">
      <PagedList
        list={nodes}
        pull={false}
        empty="暂无节点"
        endText={null}
        renderItem={(node) => <BoundNodeRow node={node} onDelete={() => unbind(node)} />}
      />
    </Page>
  );
}
