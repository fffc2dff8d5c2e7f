import { View } from "react-native";
import { Constants, deviceAddress, Utils } from "@/common";
import { deviceName, Photo, Press, StateTag, Text } from "@/components";
import { CARD_PHOTO, CardWaiting, card } from "@/components/map";
import type { DeviceBriefRecord } from "@/records";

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
  const name = deviceName({ name: brief.name, device_type: type });
  const photo = Utils.resizeAliyunPicture(brief.image_path, true, 300);

  return (
    <Press
      label={isThere ? `查看设备 ${name}` : "查看设备"}
      readsTexts={!loading}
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
            {deviceAddress(brief) || "暂无地址信息"}
          </Text>
          <View style={card.line}>
            <StateTag status={brief.status} />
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
