import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { deviceAddress, farmName, parseList, rem, space, TOUCH, Utils, useDictionaries } from "@/common";
import { deviceName, Photo, Picture, ShadowBox, StateTag, Text } from "@/components";
import type { FarmRecord, FoundDeviceRecord } from "@/records";

export function FarmResultItem({ farm, onPress }: { farm: FarmRecord; onPress: () => void }) {
  const [photo] = parseList(farm.image_url);
  return (
    <ResultCard kind="农场" name={farmName(farm)} onPress={onPress}>
      <View style={styles.texts}>
        <Text size="lead" bold numberOfLines={2}>
          {farmName(farm)}
        </Text>
        <Text size="caption" tone="textSub" numberOfLines={3}>
          {farm.address}
        </Text>
      </View>
      <Photo uri={Utils.resizeAliyunPicture(photo, true, 200)} fallback="EmptyImage2" size={60} radius="s" />
    </ResultCard>
  );
}

export function DeviceResultItem({ device, onPress }: { device: FoundDeviceRecord; onPress: () => void }) {
  const { status, device_type, version } = device;
  const name = deviceName(device);
  useDictionaries();
  return (
    <ResultCard kind="设备" name={name} color={Utils.getDeviceTheme(device_type, version)} onPress={onPress}>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text size="lead" bold numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          {status ? <StateTag status={status} otherwise={status} /> : null}
        </View>
        <Text size="caption" tone="textSub" numberOfLines={1}>
          设备类型: {Utils.getDeviceTypeName(device_type)}
        </Text>
        <Text size="caption" tone="textSub" numberOfLines={2}>
          {deviceAddress(device)}
        </Text>
      </View>
    </ResultCard>
  );
}

interface ResultCardProps {
  kind: string;
  name: string;
  color?: string;
  onPress: () => void;
  children: ReactNode;
}

function ResultCard({ kind, name, color, onPress, children }: ResultCardProps) {
  return (
    <ShadowBox label={`${kind} ${name}`} readsTexts onPress={onPress} style={styles.card}>
      {children}
      <CornerBadge text={kind} color={color} />
    </ShadowBox>
  );
}

function CornerBadge({ text, color }: { text: string; color?: string }) {
  return (
    <View style={styles.corner}>
      <Picture name="Corner" size={[54, 47]} tint={color} />
      <View style={styles.ribbon}>
        <Text size="caption" bold tone="onColor" style={styles.cornerText}>
          {text}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, paddingLeft: TOUCH, flexDirection: "row", alignItems: "center", gap: space.m },
  texts: { flex: 1, gap: space.s },
  head: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flexShrink: 1 },
  corner: { position: "absolute", top: rem(-5), left: rem(-5) },
  // Its middle is that of the ribbon in the picture.
  ribbon: {
    position: "absolute",
    width: rem(40.5),
    height: rem(31.5),
    alignItems: "center",
    justifyContent: "center",
  },
  cornerText: { transform: [{ rotate: "-38deg" }] },
});
