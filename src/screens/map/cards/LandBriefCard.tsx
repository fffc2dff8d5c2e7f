import { View } from "react-native";
import { rem, themed } from "@/common";
import { type ButtonProps, Press, Text } from "@/components";
import type { LandParcelRecord } from "@/records";
import { card, MapCard } from "./MapCard";

const OPEN_STATES = ["未开放", "已开放"];

interface LandBriefCardProps {
  land: LandParcelRecord;
  buttons?: ButtonProps[] | false;
  onPress: () => void;
  onClose: () => void;
}

export function LandBriefCard({ land, onPress, ...frame }: LandBriefCardProps) {
  const styles = useStyles();
  return (
    <MapCard {...frame}>
      <Press
        label={`查看地块 ${land.land_parcel_name ?? ""}`.trim()}
        readsTexts
        onPress={() => onPress()}
        style={card.summary}
      >
        <View style={card.texts}>
          <Text size="lead" bold numberOfLines={2} style={card.title}>
            {land.land_parcel_name}
          </Text>
          <View style={card.line}>
            <Text tone="textSub" numberOfLines={1} style={card.shrinking}>
              地块面积：{land.area}
              {land.area_unit_name}
            </Text>
            <View style={styles.separator} />
            <Text tone="textActive">{OPEN_STATES[land.open_status ?? -1] ?? "未知"}</Text>
          </View>
        </View>
      </Press>
    </MapCard>
  );
}

const useStyles = themed((color) => ({ separator: { width: 1, height: rem(12), backgroundColor: color.track } }));
