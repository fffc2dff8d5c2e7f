import { StyleSheet, View } from "react-native";
import { Constants, palettes, radius, rem, space, Utils } from "@/common";
import { Photo, Press, Text } from "@/components";
import type { DeviceBriefRecord } from "@/records";
import { CARD_PHOTO, CardWaiting, card } from "./MapCard";

const NOT_ONLINE_GROUND = "#CCCCCC";

interface DeviceSummaryProps {
  type: number;
  brief: Partial<DeviceBriefRecord> | undefined;
  withPhoto: boolean;
  loading: boolean;
  failed?: boolean;
  onPress: () => void;
}

/** What a card or a row of the strip tells of a device. It takes presses also while it has nothing to show. */
export function DeviceSummary({ type, brief = {}, withPhoto, loading, failed, onPress }: DeviceSummaryProps) {
  const isThere = !loading && !failed;
  const name = brief.name || "未命名设备";
  const photo = Utils.resizeAliyunPicture(brief.image_path, true, 300);

  return (
    <Press
      label={isThere ? `查看设备 ${name}` : "查看设备"}
      onPress={() => onPress()}
      style={[card.summary, card.tall]}
    >
      {isThere && withPhoto && (
        <Photo {...CARD_PHOTO} uri={photo} fallback={type === Constants.KV2 ? "KV2BG" : "EmptyImage2"} />
      )}
      {isThere ? (
        <View style={card.texts}>
          <Text size="lead" bold numberOfLines={1} style={card.title}>
            {name}
          </Text>
          <Text tone="textSub" numberOfLines={1}>
            {Utils.deviceAddress(brief) || "暂无地址信息"}
          </Text>
          <View style={card.line}>
            <StatusPill type={type} status={brief.status} />
            <Text tone="textSub" numberOfLines={1} style={card.shrinking}>
              {Utils.parseTime(Number(brief.collect_time), "{y}/{m}/{d} {h}:{i}")}
            </Text>
          </View>
        </View>
      ) : (
        <CardWaiting failed={failed} />
      )}
    </Press>
  );
}

function StatusPill({ type, status }: { type: number; status: string | null | undefined }) {
  const isOnline = status === "online";
  return (
    <View style={[styles.pill, { backgroundColor: isOnline ? Utils.getDeviceTheme(type) : NOT_ONLINE_GROUND }]}>
      <Text size="caption" bold tone="onColor" style={!isOnline && styles.onGrey}>
        {Utils.deviceStatusText(status)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: rem(42),
    height: rem(18),
    paddingHorizontal: space.s,
    borderRadius: radius.full,
    alignItems: "center",
    justifyContent: "center",
  },
  // White cannot be read on this grey.
  onGrey: { color: palettes.light.textSub },
});
