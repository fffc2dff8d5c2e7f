import { Constants, emit, fetchDeviceProperty, navigate, renameDevice, useLoad, useParams } from "@/common";
import { deviceName, InOrder, LoadState } from "@/components";
import type { DeviceBasePropertyRecord } from "@/records";
import { NodeSensorList } from "../functions/list/NodeSensorList";
import { Z1SensorList } from "../functions/list/Z1SensorList";
import { BindedNodeSection } from "../nodes/BindedNodeSection";
import { DetailFrame } from "./DetailFrame";
import { DeviceConfig } from "./DeviceConfig";
import { DeviceInfo } from "./DeviceInfo";
import type { Merge } from "./menu";
import { RightButton } from "./RightButton";
import { StatusBanner } from "./StatusBanner";

/** The settings hub of one device. It loads once: the screens that it opens hand their changes back. */
export function DeviceDetail() {
  const { deviceID, deviceType, index = -1 } = useParams("DeviceDetail");
  const device = { device_id: deviceID, device_type: deviceType };
  const load = useLoad(() => fetchDeviceProperty(device), { query: device });
  const deviceInfo = load.data?.device_id ? load.data : undefined;

  const merge: Merge = (patch) => load.update((held) => ({ ...held, ...patch }));

  const rename = async (name: string) => {
    const answer = await renameDevice(device, name);
    if (answer.code !== 200) return answer;
    merge({ name });
    if (index !== -1) emit("updateDeviceList", { device_id: deviceID, patch: { name } });
    return answer;
  };

  const toRename = () =>
    navigate("SingleInputPage", {
      data: {
        title: "修改设备名称",
        placeHolder: "请输入新的设备名称",
        oldValue: deviceInfo?.name,
        networkRequest: rename,
      },
    });

  return (
    <DetailFrame
      title={deviceInfo && deviceName(deviceInfo)}
      right={<RightButton deviceType={deviceType} deviceInfo={deviceInfo} />}
      banner={<StatusBanner deviceType={deviceType} deviceInfo={deviceInfo} />}
    >
      <LoadState load={load} isEmpty={!deviceInfo} empty="暂无设备信息" size="line">
        {deviceInfo && (
          <InOrder>
            <DeviceInfo deviceInfo={deviceInfo} onNamePress={toRename} />
            <DeviceConfig deviceInfo={deviceInfo} merge={merge} />
            {sectionsOf(deviceInfo)}
          </InOrder>
        )}
      </LoadState>
    </DetailFrame>
  );
}

/** What only some types of device have, below the menu. */
function sectionsOf(deviceInfo: DeviceBasePropertyRecord) {
  switch (deviceInfo.device_type) {
    case Constants.GATEWAY:
      return [Constants.BATTERY_NODE, Constants.POWERED_NODE].map((nodeType) => (
        <BindedNodeSection key={nodeType} gatewayID={deviceInfo.device_id} nodeType={nodeType} />
      ));
    case Constants.BATTERY_NODE:
    case Constants.POWERED_NODE:
      return <NodeSensorList deviceInfo={deviceInfo} />;
    case Constants.Z1:
      return <Z1SensorList deviceInfo={deviceInfo} />;
    default:
      return null;
  }
}
