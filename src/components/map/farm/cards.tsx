import { View } from "react-native";
import { Text } from "../../base/Text";
import { Button } from "../../buttons/Button";
import { card, MapCard } from "../MapCard";

interface NewLandConfirmProps {
  /** False while the drawing encloses nothing. */
  ready: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Ends the drawing of a new land, one way or the other. */
export function NewLandConfirm({ ready, onCancel, onConfirm }: NewLandConfirmProps) {
  return (
    <MapCard
      buttons={[
        { title: "取消", onPress: onCancel },
        { title: "确定", disabled: !ready, onPress: onConfirm },
      ]}
    />
  );
}

/** Stands on the map of a farm that did not load. */
export function RetryCard({ onRetry }: { onRetry: () => unknown }) {
  return (
    <MapCard>
      <View style={card.summary}>
        <Text style={card.texts}>农场加载失败</Text>
        <Button title="重试" kind="quiet" small onPress={onRetry} />
      </View>
    </MapCard>
  );
}
