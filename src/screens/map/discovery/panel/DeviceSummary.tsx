import { StyleSheet, View } from "react-native";
import { Constants, palettes, rem, Utils } from "@/common";
import { Photo, Text } from "@/components";
import type { DeviceBriefRecord } from "@/records";
import { CARD_PHOTO_SIZE } from "./CardFrame";

const NOT_ONLINE_GROUND = "#CCCCCC";

export const nameOf = (brief: Partial<DeviceBriefRecord> | undefined) => brief?.name || "未命名设备";

interface DeviceSummaryProps {
  type: number;
  brief?: Partial<DeviceBriefRecord>;
  withPhoto: boolean;
}

/** What a card or a row of the strip tells of a device. */
export function DeviceSummary({ type, brief = {}, withPhoto }: DeviceSummaryProps) {
  const isOnline = brief.status === "online";
  return (
    <>
      {withPhoto && (
        <Photo
          uri={Utils.resizeAliyunPicture(brief.image_path, true, 300)}
          fallback={type === Constants.KV2 ? "KV2BG" : "EmptyImage2"}
          size={CARD_PHOTO_SIZE}
          radius={8}
        />
      )}
      <View style={styles.texts}>
        <Text size={15} bold numberOfLines={1}>
          {nameOf(brief)}
        </Text>
        <Text size={12} tone="textSub" numberOfLines={2}>
          {Utils.deviceAddress(brief) || "暂无地址信息"}
        </Text>
        <View style={styles.foot}>
          <View style={[styles.pill, { backgroundColor: isOnline ? Utils.getDeviceTheme(type) : NOT_ONLINE_GROUND }]}>
            <Text size={11} bold tone="onColor" style={!isOnline && styles.onGrey}>
              {Utils.deviceStatusText(brief.status)}
            </Text>
          </View>
          <Text size={12} tone="textSub" numberOfLines={1} style={styles.time}>
            {Utils.parseTime(Number(brief.collect_time), "{y}/{m}/{d} {h}:{i}")}
          </Text>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: rem(6) },
  foot: { flexDirection: "row", alignItems: "center", gap: rem(8) },
  pill: {
    minWidth: rem(42),
    height: rem(18),
    paddingHorizontal: rem(6),
    borderRadius: rem(9),
    alignItems: "center",
    justifyContent: "center",
  },
  // White cannot be read on this grey.
  onGrey: { color: palettes.light.textSub },
  time: { flexShrink: 1 },
});
