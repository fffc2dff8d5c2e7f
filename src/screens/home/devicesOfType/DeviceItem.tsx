import { StyleSheet, View } from "react-native";
import { isSilent, openDevice, rem, space, Utils, useThemeMode } from "@/common";
import { deviceName, Picture, ShadowBox, StateTag, Text } from "@/components";
import type { DeviceRecord } from "@/records";

/** On a dark card the light grey would outshine the devices that are online. */
const NOT_ONLINE = { light: "#cccccc", dark: "#4D4D4D" };
const ICON_SIZE = 36;

/** One device with its state; it opens the device's page. */
export function DeviceItem({ device }: { device: DeviceRecord }) {
  const mode = useThemeMode();
  const { device_id, device_type, version, status } = device;
  const name = deviceName(device);
  const online = status === "online";
  const icon = Utils.getDeviceIcon(device_type, version);
  const tint = online ? Utils.getDeviceTheme(device_type, version) : NOT_ONLINE[mode];
  return (
    <ShadowBox label={name} readsTexts onPress={() => openDevice(device)} style={styles.card}>
      <View style={styles.icon}>{icon && <Picture name={icon} size={ICON_SIZE} tint={tint} />}</View>
      <View style={styles.texts}>
        <Text size="lead" bold numberOfLines={1}>
          {name}
        </Text>
        <Text size="caption" tone="textSub">
          {device_id}
        </Text>
      </View>
      {(online || isSilent(status)) && <StateTag status={status} />}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.l },
  icon: { width: rem(ICON_SIZE) },
  texts: { flex: 1, gap: space.xs },
});
