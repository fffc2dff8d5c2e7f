import { View } from "react-native";
import { Constants, navigate, openDevice, radius, space, themed } from "@/common";
import { NavButton, Press, Text } from "@/components";
import type { DeviceBasePropertyRecord } from "@/records";

/** Leads to the device's data or, on a gateway, to the scanner that binds a node under it. */
export function RightButton({ deviceType, deviceInfo }: { deviceType: number; deviceInfo?: DeviceBasePropertyRecord }) {
  const styles = useStyles();
  if (deviceType !== Constants.GATEWAY) {
    const open = () => deviceInfo && openDevice(deviceInfo);
    return <NavButton label="设备数据" icon="DeviceMonitor" disabled={!deviceInfo} onPress={open} />;
  }

  const bindNode = () =>
    deviceInfo &&
    navigate("QRCodeScanner", {
      specifyDeviceType: [Constants.BATTERY_NODE, Constants.POWERED_NODE],
      gatewayInfoCache: { ...deviceInfo },
    });

  return (
    <Press label="绑定Node" disabled={!deviceInfo} onPress={bindNode} style={styles.area}>
      <View style={styles.pill}>
        <Text size="caption">绑定Node</Text>
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  area: { paddingHorizontal: space.m, justifyContent: "center" },
  pill: {
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: color.themeColor,
  },
}));
