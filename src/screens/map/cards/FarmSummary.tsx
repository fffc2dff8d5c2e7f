import { StyleSheet, View } from "react-native";
import { farmName, parseList, space, Utils } from "@/common";
import { Photo, Picture, Press, Text } from "@/components";
import { CARD_PHOTO, CardWaiting, card } from "@/components/map";
import type { FarmWithLandsRecord } from "@/records";

interface FarmSummaryProps {
  /** Missing while it is on the way, and when it has `failed`. */
  farm: FarmWithLandsRecord["farm"];
  failed?: boolean;
  showsFarmer?: boolean;
  onPress: () => void;
}

/** What a card tells of a farm. It takes presses also while it has nothing to show. */
export function FarmSummary({ farm, failed, showsFarmer, onPress }: FarmSummaryProps) {
  const [banner] = parseList(farm?.image_url);
  return (
    <Press
      label={farm ? `查看农场 ${farmName(farm)}` : "查看农场"}
      readsTexts={Boolean(farm || failed)}
      onPress={() => onPress()}
      style={[card.summary, card.tall]}
    >
      <Photo {...CARD_PHOTO} uri={Utils.resizeAliyunPicture(banner, true, 480)} fallback="EmptyImage2" />
      {farm ? (
        <View style={card.texts}>
          <Text size="lead" bold numberOfLines={2} style={card.title}>
            {farmName(farm)}
          </Text>
          <Text tone="textSub" numberOfLines={2}>
            {farm.address}
          </Text>
          <View style={card.line}>
            {showsFarmer && (
              <Text tone="textSub" numberOfLines={1} style={card.shrinking}>
                农场主: {farm.farmer}
              </Text>
            )}
            <View style={styles.praise}>
              <Picture name="IconThumb" label="点赞" size={14} tint="textSub" />
              <Text tone="textSub">{farm.praise_num ?? 0}</Text>
            </View>
          </View>
        </View>
      ) : (
        <CardWaiting failed={failed} />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({ praise: { flexDirection: "row", alignItems: "center", gap: space.xs } });
