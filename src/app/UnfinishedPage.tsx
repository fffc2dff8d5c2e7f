import { useRoute } from "@react-navigation/native";
import { navigate, type ParamsOf } from "@/common/navigation";
import { Button } from "@/components/buttons/Button";
import { NoticePage } from "./NoticePage";

/** Stands in for every route without a `load`. */
export function UnfinishedPage() {
  const { name, params } = useRoute();
  return (
    <NoticePage icon="EmptyNoFarm" mainTip="此功能尚未完成" subTip="我们还在耕耘，请在以后的版本中再来看看">
      {name === "DeviceDetail" && <WayToData {...(params as ParamsOf<"DeviceDetail">)} />}
    </NoticePage>
  );
}

/** The lists of devices lead to a device's data through its detail page, which must not be a dead end meanwhile. */
function WayToData({ deviceID, deviceType }: ParamsOf<"DeviceDetail">) {
  const device = { device_id: deviceID, device_type: deviceType };
  return <Button title="查看设备数据" onPress={() => navigate("DeviceMonitor", { device })} />;
}
