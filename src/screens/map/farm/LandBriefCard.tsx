import { View } from "react-native";
import { rem, themed } from "@/common";
import { Press, Text } from "@/components";
import type { LandParcelRecord } from "@/records";
import { CardButtons, CloseButton, card } from "./cardParts";

const OPEN_STATES = ["未开放", "已开放"];

interface LandBriefCardProps {
  land: LandParcelRecord;
  /** Only the farm's owner gets the buttons. */
  owner: boolean;
  onPress: () => void;
  onEdit: () => void;
  onDelete: () => void;
  onClose: () => void;
}

export function LandBriefCard({ land, owner, onPress, onEdit, onDelete, onClose }: LandBriefCardProps) {
  const styles = useStyles();
  return (
    <>
      <Press label={`查看地块 ${land.land_parcel_name}`} onPress={onPress} style={card.summary}>
        <View style={card.texts}>
          <Text size={16} bold numberOfLines={1} style={card.besideClose}>
            {land.land_parcel_name}
          </Text>
          <View style={card.line}>
            <Text size={13} tone="textSub" numberOfLines={1} style={styles.area}>
              地块面积：{land.area}
              {land.area_unit_name}
            </Text>
            <View style={styles.separator} />
            <Text size={13} tone="textActive">
              {OPEN_STATES[land.open_status ?? -1] ?? "未知"}
            </Text>
          </View>
        </View>
      </Press>
      <CloseButton onPress={onClose} />
      {owner && (
        <CardButtons
          buttons={[
            { title: "删除", onPress: onDelete },
            { title: "编辑", onPress: onEdit },
          ]}
        />
      )}
    </>
  );
}

const useStyles = themed((color) => ({
  area: { flexShrink: 1 },
  separator: { width: 1, height: rem(12), marginHorizontal: rem(4), backgroundColor: color.hairline },
}));
