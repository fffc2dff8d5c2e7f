import { View } from "react-native";
import { parseList } from "@/common";
import { Photo, Picture, Press, RowArrow, Text } from "@/components";
import type { FarmRecord } from "@/records";
import { CardButtons, card } from "./cardParts";

interface FarmBriefCardProps {
  farm: FarmRecord;
  onPress: () => void;
  onShare: () => void;
  onCreateLand: () => void;
}

export function FarmBriefCard({ farm, onPress, onShare, onCreateLand }: FarmBriefCardProps) {
  const [banner] = parseList(farm.image_url);
  return (
    <>
      <Press label={`查看农场 ${farm.farm_name}`} onPress={onPress} style={card.summary}>
        <Photo uri={banner} size={80} radius={8} resize={160} fallback="EmptyImage2" />
        <View style={card.texts}>
          <Text size={16} bold numberOfLines={2}>
            {farm.farm_name}
          </Text>
          <Text size={13} tone="textSub" numberOfLines={2}>
            {farm.address}
          </Text>
          <View style={card.line}>
            <Picture name="IconThumb" size={14} tint="textSub" label="点赞" />
            <Text size={13} tone="textSub">
              {farm.praise_num ?? 0}
            </Text>
          </View>
        </View>
        <RowArrow />
      </Press>
      {farm.is_owner === 1 && (
        <CardButtons
          buttons={[
            { title: farm.share === 1 ? "取消共享" : "共享", onPress: onShare },
            { title: "划地块", onPress: onCreateLand },
          ]}
        />
      )}
    </>
  );
}
