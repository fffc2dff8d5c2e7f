// What all cards at the bottom of a map are made of.
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { rem, space, TOUCH } from "@/common/layout";
import { Text } from "../base/Text";
import { Button, type ButtonProps } from "../buttons/Button";
import { IconButton } from "../buttons/IconButton";
import { Spinner } from "../states/Spinner";
import { ShadowBox } from "../surfaces/ShadowBox";

export const CARD_PHOTO = { size: 80, radius: "s" } as const;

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
  summary: { padding: space.l, flexDirection: "row", alignItems: "center", gap: space.m },
  /** As high with a photo as without, and while it waits, so that the card does not jump. */
  tall: { minHeight: rem(CARD_PHOTO.size + 32), paddingVertical: space.m },
  texts: { flex: 1, gap: space.s },
  /** For the text that would run under the cross. */
  title: { marginRight: space.xl },
  line: { flexDirection: "row", alignItems: "center", gap: space.s },
  shrinking: { flexShrink: 1 },
});

const styles = StyleSheet.create({
  frame: { margin: space.l, marginTop: 0 },
  buttonsAlone: { paddingTop: space.l },
  close: { position: "absolute", top: 0, right: 0 },
  buttons: { paddingHorizontal: space.l, paddingBottom: space.l, flexDirection: "row", gap: space.m },
  button: { flex: 1, minHeight: TOUCH },
  waiting: { flex: 1, alignItems: "center" },
});
