import { useEffect, useRef } from "react";
import {
  Constants,
  mergeChanges,
  navigate,
  showActionSheet,
  switchNodeOutput,
  toast,
  useAppEvent,
  write,
} from "@/common";
import { Section, Text } from "@/components";
import type { DeviceBasePropertyRecord, SensorConfigRecord } from "@/records";
import { saveNodeFunctions } from "../requests";
import { fits, getSpareKinds } from "../slots";
import { FunctionCards } from "./FunctionCards";
import { findFunction } from "./findFunction";
import { confirmDeletion, useFunctionList } from "./useFunctionList";

const { OPENING, CLOSING } = Constants.SWITCH_STATUS_CODE;

/** The functions of a node, on its page. They are reached through its gateway, which a node in the factory lacks. */
export function NodeSensorList({ deviceInfo }: { deviceInfo: DeviceBasePropertyRecord }) {
  if (deviceInfo.gateway_id) return <NodeFunctions deviceInfo={deviceInfo} gatewayID={deviceInfo.gateway_id} />;
  return (
    <Section cards title="设备功能">
      <Text tone="textSub">节点绑定网关后才能配置功能</Text>
    </Section>
  );
}

function NodeFunctions({ deviceInfo, gatewayID }: { deviceInfo: DeviceBasePropertyRecord; gatewayID: string }) {
  const deviceID = deviceInfo.device_id;
  const { load, withFunctions, change, holdChangesFor } = useFunctionList({
    gatewayID,
    deviceID,
    save: (functions) => saveNodeFunctions(gatewayID, deviceID, functions),
    saved: "保存成功!",
  });
  const { reload } = load;

  useAppEvent("sensor_control_status_change", ({ node_id }) => String(node_id) === String(deviceID) && reload());

  const loadedFor = useRef(deviceInfo);
  useEffect(() => {
    if (loadedFor.current !== deviceInfo) void reload();
    loadedFor.current = deviceInfo;
  }, [deviceInfo, reload]);

  const append = (added: SensorConfigRecord) =>
    change((functions) => {
      if (fits(added, getSpareKinds(deviceInfo, functions))) return [...functions, added];
      toast("节点已没有空位，无法添加该功能");
    });

  const add = (allConfigList: SensorConfigRecord[]) => {
    const spare = getSpareKinds(deviceInfo, allConfigList);
    navigate("NodeFeatureList", { mode: "ADD", spare, deviceInfo, allConfigList, callback: append });
  };

  /** Puts something else in the place of a function, or nothing. */
  const replace = (old: SensorConfigRecord, successor: (found: SensorConfigRecord) => SensorConfigRecord[]) =>
    change((functions) => {
      const found = findFunction(functions, old);
      return found && functions.flatMap((one) => (one === found ? successor(one) : one));
    });

  const alter = (tapped: SensorConfigRecord, allConfigList: SensorConfigRecord[]) => {
    const initConfig = findFunction(allConfigList, tapped);
    if (!initConfig) return;
    const callback = (altered: SensorConfigRecord) =>
      replace(initConfig, (found) => [mergeChanges(initConfig, altered, found)]);
    navigate("NodeFeatureConfig", { mode: "ALTER", deviceInfo, initConfig, allConfigList, callback });
  };

  const remove = async (tapped: SensorConfigRecord) => (await confirmDeletion(tapped)) && replace(tapped, () => []);

  const offerActions = (tapped: SensorConfigRecord) =>
    showActionSheet(
      [
        { title: "修改", run: alter },
        { title: "删除", kind: "danger", run: remove },
      ],
      { title: "取消" },
      (_, { run }) => withFunctions((functions) => run(tapped, functions)),
    );

  const switchOutput = async ({ id }: SensorConfigRecord, on: boolean) => {
    const accepted = await write(holdChangesFor(switchNodeOutput(deviceInfo, on)), { cover: false });
    // Should the reload fail, the card must not show an output at rest that is about to switch.
    const control_status = on ? OPENING : CLOSING;
    if (accepted)
      load.update((functions) => functions.map((one) => (one.id === id ? { ...one, control_status } : one)));
    await reload();
    return accepted;
  };

  return <FunctionCards load={load} onAdd={() => withFunctions(add)} onPress={offerActions} onSwitch={switchOutput} />;
}
