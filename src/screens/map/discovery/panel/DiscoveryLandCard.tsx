import { View } from "react-native";
import { pixel, rem, themed } from "@/common";
import { Text } from "@/components";
import type { LandParcelRecord } from "@/records";
import { CardFrame } from "./CardFrame";

const OPEN_STATUS = ["未开放", "已开放"];

interface LandCardProps {
  land: LandParcelRecord;
  onPress: () => void;
  onClose: () => void;
}

export function DiscoveryLandCard({ land, onPress, onClose }: LandCardProps) {
  const styles = useStyles();
  return (
    <CardFrame label={`查看地块 ${land.land_parcel_name}`} onPress={onPress} onClose={onClose}>
      <View style={styles.texts}>
        <Text size={16} bold numberOfLines={2}>
          {land.land_parcel_name}
        </Text>
        <View style={styles.facts}>
          <Text tone="textSub">
            地块面积：{land.area}
            {land.area_unit_name}
          </Text>
          <View style={styles.divider} />
          <Text tone="textActive">{OPEN_STATUS[land.open_status ?? -1] ?? "未知"}</Text>
        </View>
      </View>
    </CardFrame>
  );
}

const useStyles = themed((color) => ({
  texts: { flex: 1, gap: rem(10), paddingLeft: rem(4) },
  facts: { flexDirection: "row", alignItems: "center", gap: rem(12) },
  divider: { width: pixel, height: rem(12), backgroundColor: color.track },
}));
