// The cards that ask for a decision.
import { StyleSheet, View } from "react-native";
import { rem } from "@/common";
import { Button, Text } from "@/components";
import { CardButtons, CloseButton, card } from "./cardParts";

interface NewFarmConfirmProps {
  address: string;
  onConfirm: () => void;
  onClose: () => void;
}

export function NewFarmConfirm({ address, onConfirm, onClose }: NewFarmConfirmProps) {
  return (
    <>
      <View style={card.summary}>
        <View style={card.texts}>
          <Text size={13} tone="textSub">
            农场位置
          </Text>
          <Text size={16} bold numberOfLines={2}>
            {address || "暂无地址信息"}
          </Text>
        </View>
      </View>
      <CloseButton onPress={onClose} />
      <CardButtons buttons={[{ title: "确定位置", onPress: onConfirm }]} />
    </>
  );
}

interface NewLandConfirmProps {
  /** False while the drawing encloses nothing. */
  ready: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

export function NewLandConfirm({ ready, onCancel, onConfirm }: NewLandConfirmProps) {
  return (
    <View style={styles.buttonsAlone}>
      <CardButtons
        buttons={[
          { title: "取消", onPress: onCancel },
          { title: "确定", disabled: !ready, onPress: onConfirm },
        ]}
      />
    </View>
  );
}

export function RetryBar({ onRetry }: { onRetry: () => unknown }) {
  return (
    <View style={card.summary}>
      <Text style={card.texts}>农场加载失败</Text>
      <Button title="重试" kind="quiet" small onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ buttonsAlone: { paddingTop: rem(16) } });
