// The cards that only a farm's own map has.
import { View } from "react-native";
import { Text } from "@/components";
import { card, MapCard } from "@/components/map";
import type { FarmRecord } from "@/records";
import { FarmSummary } from "../cards/FarmSummary";

interface FarmBriefCardProps {
  farm: FarmRecord;
  onPress: () => void;
  onShare: () => void;
  onCreateLand: () => void;
}

export function FarmBriefCard({ farm, onPress, onShare, onCreateLand }: FarmBriefCardProps) {
  const buttons = [
    { title: farm.share === 1 ? "取消共享" : "共享", onPress: onShare },
    { title: "划地块", onPress: onCreateLand },
  ];
  return (
    <MapCard buttons={farm.is_owner === 1 && buttons}>
      <FarmSummary farm={farm} onPress={onPress} />
    </MapCard>
  );
}

interface NewFarmConfirmProps {
  address: string;
  onConfirm: () => void;
  onClose: () => void;
}

export function NewFarmConfirm({ address, onConfirm, onClose }: NewFarmConfirmProps) {
  return (
    <MapCard buttons={[{ title: "确定位置", onPress: onConfirm }]} onClose={onClose}>
      <View style={card.summary}>
        <View style={card.texts}>
          <Text tone="textSub">农场位置</Text>
          <Text size="lead" bold numberOfLines={2}>
            {address || "暂无地址信息"}
          </Text>
        </View>
      </View>
    </MapCard>
  );
}
