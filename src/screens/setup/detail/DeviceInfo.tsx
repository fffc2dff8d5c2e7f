import { StyleSheet, View } from "react-native";
import { copy, space, touch } from "@/common";
import { Press, RowArrow, RowGroup, Section, Text } from "@/components";
import type { DeviceBasePropertyRecord } from "@/records";

interface DeviceInfoProps {
  deviceInfo: DeviceBasePropertyRecord;
  onNamePress: () => void;
}

/** Which device this is. A long press copies a value. */
export function DeviceInfo({ deviceInfo, onNamePress }: DeviceInfoProps) {
  const { name, software_version, model_id, device_id, sn, gateway_id } = deviceInfo;
  return (
    <Section title="设备信息" first>
      <RowGroup>
        <DeviceInfoRow title="设备名称" value={name} onPress={onNamePress} />
        {software_version ? <DeviceInfoRow title="软件版本" value={software_version} copies={false} /> : null}
        {model_id ? <DeviceInfoRow title="型号" value={model_id} /> : null}
        <DeviceInfoRow title="编号" value={device_id} />
        <DeviceInfoRow title="序列号" value={sn} />
        {gateway_id ? <DeviceInfoRow title="所属网关" value={gateway_id} /> : null}
      </RowGroup>
    </Section>
  );
}

interface DeviceInfoRowProps {
  title: string;
  value?: string | null;
  copies?: boolean;
  onPress?: () => void;
}

function DeviceInfoRow({ title, value, copies = true, onPress }: DeviceInfoRowProps) {
  const text = String(value ?? "");
  const copyValue = copies && text ? () => copy(text, "已复制到剪切板") : undefined;
  const face = (
    <>
      <Text size="lead">{title}</Text>
      <Text bold tone="textGreen" numberOfLines={1} style={styles.value}>
        {text}
      </Text>
      {onPress && <RowArrow />}
    </>
  );
  if (!onPress && !copyValue) return <View style={styles.row}>{face}</View>;
  return (
    <Press label={`${title} ${text}`.trim()} onPress={onPress} onLongPress={copyValue} style={styles.row}>
      {face}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: touch(52), flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  value: { flex: 1, textAlign: "right" },
});
