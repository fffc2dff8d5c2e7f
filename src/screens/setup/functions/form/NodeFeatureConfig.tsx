import { Constants, useParams } from "@/common";
import { Page } from "@/components";
import { CollectionFeatureForm } from "./CollectionFeatureForm";
import { BatteryNodeControlForm, PoweredNodeControlForm, PoweredNodeV2ControlForm } from "./control/controlForms";

/** One function of a node, new or stored, in the form that its kind and the node call for. */
export function NodeFeatureConfig() {
  const params = useParams("NodeFeatureConfig");
  const { device_type, version } = params.deviceInfo;
  const stored = params.mode === "ALTER" ? params.initConfig : undefined;
  const subject = params.mode === "ALTER" ? params.initConfig : params.selSensor;

  if (subject.sensor_type === Constants.COLLECTION_SENSOR)
    return <CollectionFeatureForm deviceType={device_type} subject={subject} />;

  if (subject.sensor_type === Constants.CONTROL_SENSOR) {
    const props = { stored, functions: params.allConfigList };
    if (device_type === Constants.BATTERY_NODE) return <BatteryNodeControlForm {...props} />;
    if (device_type === Constants.POWERED_NODE)
      return Number(version) === 2 ? <PoweredNodeV2ControlForm {...props} /> : <PoweredNodeControlForm {...props} />;
  }
  return <Page title="数据错误" />;
}
