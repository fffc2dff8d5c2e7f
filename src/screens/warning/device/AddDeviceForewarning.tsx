import { alert, useNav, useParams } from "@/common";
import { missingTypeNames } from "../rule";
import { useDataTypes } from "../useDataTypes";
import { fetchDeviceDataTypes } from "./collected";
import { ComparativeForm } from "./comparative/ComparativeForm";
import { DeviceRulePage } from "./DeviceRulePage";
import { InstantWarnForm } from "./InstantWarnForm";

/** Creates, alters and deletes one forewarning rule of a device, in the form of the rule's kind. */
export function AddDeviceForewarning() {
  const params = useParams("AddDeviceForewarning");
  const device = { device_id: params.device_id, device_type: params.device_type };
  const template = params.warnType === 1 ? params.template : undefined;
  const { close } = useNav();

  const checkTemplate = (types: number[]) => {
    const missing = template && missingTypeNames(template, types);
    const leave = { onPress: () => close() };
    if (missing) alert("模版不适用", `设备不提供以下数据类型：${missing}`, [leave, leave]);
  };
  const askDataTypes = useDataTypes(() => fetchDeviceDataTypes(device), checkTemplate);

  switch (params.warnType) {
    case 1:
      return <InstantWarnForm device={device} stored={params.data} template={template} askDataTypes={askDataTypes} />;
    case 2:
    case 3:
      return (
        <ComparativeForm device={device} warnType={params.warnType} stored={params.data} askDataTypes={askDataTypes} />
      );
    default:
      return <DeviceRulePage />;
  }
}
