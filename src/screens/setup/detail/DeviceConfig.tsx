import { Utils } from "@/common";
import { ActionRow, RowGroup, Section } from "@/components";
import type { DeviceBasePropertyRecord } from "@/records";
import { type Merge, menuOf } from "./menu";

/** The ways to the device's settings. */
export function DeviceConfig({ deviceInfo, merge }: { deviceInfo: DeviceBasePropertyRecord; merge: Merge }) {
  const entries = menuOf(deviceInfo, Utils.hasAuthContainSubStr("ROLE_ADMIN_"));
  return (
    <Section cards title="设备配置">
      <RowGroup>
        {entries.map(({ title, icon, open }) => (
          <ActionRow
            key={title}
            title={title}
            icon={icon}
            iconTint="textMain"
            onPress={() => open(deviceInfo, merge)}
          />
        ))}
      </RowGroup>
    </Section>
  );
}
