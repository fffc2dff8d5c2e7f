import { mergeChanges, message, navigate, showActionSheet } from "@/common";
import type { DeviceBasePropertyRecord, SensorConfigRecord } from "@/records";
import { hasForm } from "../records";
import { saveZ1Functions } from "../requests";
import { FunctionCards } from "./FunctionCards";
import { findFunction } from "./findFunction";
import { confirmDeletion, useFunctionList } from "./useFunctionList";

/** The one function of a Z1 unit, on its page. Should it have more, any change takes the place of them all. */
export function Z1SensorList({ deviceInfo: { device_id } }: { deviceInfo: DeviceBasePropertyRecord }) {
  const { load, withFunctions, change } = useFunctionList({
    gatewayID: device_id,
    deviceID: device_id,
    save: (functions) => saveZ1Functions(device_id, functions),
    saved: "配置成功!",
  });

  const choose = (callback: (config: SensorConfigRecord) => unknown) => navigate("ZFeatureList", { callback });
  const exchange = () => choose((config) => change(() => [config]));

  // After a failed load, or when another phone was faster, the user doesn't know the function that this would replace.
  const isTaken = (functions: SensorConfigRecord[]) => {
    if (functions.length === 1) message("设备已有功能");
    return functions.length === 1;
  };
  const add = (functions: SensorConfigRecord[]) => {
    if (isTaken(functions)) return;
    choose((config) => change((newest) => (isTaken(newest) ? undefined : [config])));
  };

  const alter = (tapped: SensorConfigRecord, functions: SensorConfigRecord[]) => {
    const initConfig = findFunction(functions, tapped);
    if (!initConfig) return;
    const callback = (altered: SensorConfigRecord) =>
      change((newest) => {
        const found = findFunction(newest, initConfig);
        return found && [mergeChanges(initConfig, altered, found)];
      });
    navigate("ZFeatureConfig", { mode: "ALTER", initConfig, callback });
  };

  const remove = async (tapped: SensorConfigRecord, [first = tapped]: SensorConfigRecord[]) =>
    (await confirmDeletion(first)) && change(() => []);

  const offerActions = (tapped: SensorConfigRecord) =>
    showActionSheet(
      [
        ...(hasForm(tapped) ? [{ title: "修改", run: alter }] : []),
        { title: "更换", run: exchange },
        { title: "删除", kind: "danger", run: remove },
      ],
      { title: "取消" },
      (_, { run }) => withFunctions((functions) => run(tapped, functions)),
    );

  const onAdd = load.data?.length === 1 ? undefined : () => withFunctions(add);
  return <FunctionCards load={load} onAdd={onAdd} onPress={offerActions} />;
}
