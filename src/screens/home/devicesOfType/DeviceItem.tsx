import { StyleSheet, View } from "react-native";
import { openDevice, rem, space, Utils } from "@/common";
import { Picture, ShadowBox, StateTag, Text } from "@/components";
import type { DeviceRecord } from "@/records";

const NOT_ONLINE = "#cccccc";
const ICON_SIZE = 36;

/** One device with its state; it opens the device's page. */
export function DeviceItem({ device }: { device: DeviceRecord }) {
  const { device_id, device_type, version, status } = device;
  const name = device.name || Utils.getDeviceTypeName(device_type);
  const online = status === "online";
  const icon = Utils.getDeviceIcon(device_type, version);
  const tint = online ? Utils.getDeviceTheme(device_type, version) : NOT_ONLINE;
  return (
    <ShadowBox label={name} readsTexts onPress={() => openDevice(device)} style={styles.card}>
      <View style={styles.icon}>{icon && <Picture name={icon} size={ICON_SIZE} tint={tint} />}</View>
      <View style={styles.texts}>
        <Text size="lead" numberOfLines={1}>
          {name}
        </Text>
        <Text size="caption" tone="textSub">
          {device_id}
        </Text>
      </View>
      {(online || Utils.isSilent(status)) && <StateTag status={status} />}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.l },
  icon: { width: rem(ICON_SIZE) },
  texts: { flex: 1, gap: space.xs },
});
