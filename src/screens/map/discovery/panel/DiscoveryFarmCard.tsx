import { StyleSheet, View } from "react-native";
import { type Loaded, parseList, rem, Utils } from "@/common";
import { Photo, Picture, Text } from "@/components";
import type { FarmWithLandsRecord } from "@/records";
import { CARD_PHOTO_SIZE, CardFrame, CardWaiting } from "./CardFrame";

interface FarmCardProps {
  details: Loaded<FarmWithLandsRecord>;
  onPress: () => void;
  onClose: () => void;
}

export function DiscoveryFarmCard({ details, onPress, onClose }: FarmCardProps) {
  const farm = details.data?.farm;
  const [photo] = parseList(farm?.image_url);

  return (
    <CardFrame label={`查看农场 ${farm?.farm_name ?? ""}`} onPress={onPress} onClose={onClose}>
      <Photo
        uri={Utils.resizeAliyunPicture(photo, true, 480)}
        fallback="EmptyImage2"
        size={CARD_PHOTO_SIZE}
        radius={8}
      />
      {farm ? (
        <View style={styles.texts}>
          <Text size={15} bold numberOfLines={2} style={styles.name}>
            {farm.farm_name}
          </Text>
          <Text size={12} tone="textSub" numberOfLines={2} style={styles.small}>
            {farm.address}
          </Text>
          <View style={styles.foot}>
            <Text size={12} tone="textSub" numberOfLines={1} style={styles.farmer}>
              农场主: {farm.farmer}
            </Text>
            <Picture name="IconThumb" label="点赞" size={14} tint="textSub" />
            <Text size={12} tone="textSub">
              {farm.praise_num ?? 0}
            </Text>
          </View>
        </View>
      ) : (
        <CardWaiting failed={!details.loading} />
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: rem(4) },
  name: { lineHeight: rem(20) },
  small: { lineHeight: rem(16) },
  foot: { flexDirection: "row", alignItems: "center", gap: rem(4) },
  farmer: { flexShrink: 1, marginRight: rem(8) },
});
