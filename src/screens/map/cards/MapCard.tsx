// What all cards at the bottom of a map are made of.
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { rem } from "@/common";
import { Button, type ButtonProps, IconButton, ShadowBox, Spinner, Text } from "@/components";

export const CARD_PHOTO = { size: 80, radius: 8 } as const;

interface MapCardProps {
  buttons?: ButtonProps[] | false;
  /** Puts a cross into the top right corner. */
  onClose?: () => void;
  children?: ReactNode;
}

/** A card for a `MapDock`. */
export function MapCard({ buttons, onClose, children }: MapCardProps) {
  return (
    <ShadowBox shadow="raised" style={[styles.frame, !children && styles.buttonsAlone]}>
      {children}
      {onClose && (
        <IconButton icon="IconX" label="关闭" size={16} tint="textSub" onPress={onClose} style={styles.close} />
      )}
      {buttons && <CardButtons buttons={buttons} />}
    </ShadowBox>
  );
}

/** A row of equal buttons: the last is the main one, those before it are quiet. */
export function CardButtons({ buttons }: { buttons: ButtonProps[] }) {
  return (
    <View style={styles.buttons}>
      {buttons.map((button, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a toggle changes its title, but keeps its place
        <Button key={index} kind={index < buttons.length - 1 ? "quiet" : "main"} style={styles.button} {...button} />
      ))}
    </View>
  );
}

/** Stands in for the texts of a card until they are there. */
export function CardWaiting({ failed }: { failed?: boolean }) {
  return <View style={styles.waiting}>{failed ? <Text tone="textSub">加载失败</Text> : <Spinner size="large" />}</View>;
}

export const card = StyleSheet.create({
  summary: { padding: rem(16), flexDirection: "row", alignItems: "center", gap: rem(12) },
  /** As high with a photo as without, and while it waits, so that the card does not jump. */
  tall: { minHeight: rem(CARD_PHOTO.size + 32), paddingVertical: rem(12) },
  texts: { flex: 1, gap: rem(6) },
  /** For the text that would run under the cross. */
  title: { marginRight: rem(20) },
  line: { flexDirection: "row", alignItems: "center", gap: rem(8) },
  shrinking: { flexShrink: 1 },
});

const styles = StyleSheet.create({
  frame: { margin: rem(16), marginTop: 0 },
  buttonsAlone: { paddingTop: rem(16) },
  close: { position: "absolute", top: 0, right: 0 },
  buttons: { paddingHorizontal: rem(16), paddingBottom: rem(16), flexDirection: "row", gap: rem(12) },
  button: { flex: 1, minHeight: rem(44) },
  waiting: { flex: 1, alignItems: "center" },
});
