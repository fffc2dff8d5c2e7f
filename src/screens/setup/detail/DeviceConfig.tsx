import { StyleSheet } from "react-native";
import { Utils } from "@/common";
import { ActionRow, RowGroup, Section } from "@/components";
import type { DeviceBasePropertyRecord } from "@/records";
import { type Merge, menuOf } from "./menu";

/** The ways to the device's settings; inactive until its record is there. */
export function DeviceConfig({ deviceInfo, merge }: { deviceInfo?: DeviceBasePropertyRecord; merge: Merge }) {
  const entries = menuOf(deviceInfo, Utils.hasAuthContainSubStr("ROLE_ADMIN_"));
  return (
    <Section cards title="设备配置">
      <RowGroup style={!deviceInfo && styles.inactive}>
        {entries.map(({ title, icon, open }) => (
          <ActionRow
            key={title}
            title={title}
            icon={icon}
            iconTint="textMain"
            disabled={!deviceInfo}
            onPress={() => deviceInfo && open(deviceInfo, merge)}
          />
        ))}
      </RowGroup>
    </Section>
  );
}

const styles = StyleSheet.create({ inactive: { opacity: 0.5 } });
