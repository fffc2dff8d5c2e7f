import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { DeviceBadge, ShadowBox, Text } from "@/components";
import type { DeviceRecord } from "@/records";

interface DeviceTileProps {
  info: Pick<DeviceRecord, "device_type" | "version" | "status">;
  title: string;
  /** Stands under the title. */
  detail?: ReactNode;
  /** Stands at the right end: a switch or a tick. */
  children?: ReactNode;
}

/** A card with the round picture of a device's type and a title. */
export function DeviceTile({ info, title, detail, children }: DeviceTileProps) {
  return (
    <ShadowBox style={styles.card}>
      <DeviceBadge type={info.device_type} version={info.version} online={info.status === "online"} />
      <View style={styles.texts}>
        <Text size="lead" bold numberOfLines={1}>
          {title}
        </Text>
        {detail}
      </View>
      {children}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.m, paddingRight: space.l },
  texts: { flex: 1, gap: space.xs },
});
