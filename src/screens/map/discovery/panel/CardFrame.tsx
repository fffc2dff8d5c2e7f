import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { rem } from "@/common";
import { IconButton, ShadowBox, Spinner, Text } from "@/components";

export const CARD_PHOTO_SIZE = 80;

/** The shape that the cards and the rows of the strip share. */
export const CARD_SHAPE = {
  height: rem(120),
  paddingLeft: rem(16),
  flexDirection: "row",
  alignItems: "center",
  gap: rem(12),
} as const;

interface CardFrameProps {
  label: string;
  onPress: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** A card over the map, with a cross in its corner. It takes presses also while it has nothing to show. */
export function CardFrame({ label, onPress, onClose, children }: CardFrameProps) {
  return (
    <View style={styles.place}>
      <ShadowBox shadow="raised" label={label} onPress={onPress} style={styles.card}>
        {children}
      </ShadowBox>
      <IconButton icon="IconX" label="关闭" size={16} tint="textSub" onPress={onClose} style={styles.close} />
    </View>
  );
}

/** Stands in for the texts of a card until they are there. */
export function CardWaiting({ failed }: { failed?: boolean }) {
  return <View style={styles.waiting}>{failed ? <Text tone="textSub">加载失败</Text> : <Spinner size="large" />}</View>;
}

const styles = StyleSheet.create({
  place: { margin: rem(16), marginTop: 0 },
  card: { ...CARD_SHAPE, paddingRight: rem(40) },
  close: { position: "absolute", top: 0, right: 0 },
  waiting: { flex: 1, alignItems: "center" },
});
