// What the cards at the bottom of the farm's map have in common.
import { StyleSheet, View } from "react-native";
import { rem } from "@/common";
import { Button, type ButtonProps, IconButton } from "@/components";

/** The row of equal buttons at the foot of a card: the last is the main one, those before it are quiet. */
export function CardButtons({ buttons }: { buttons: ButtonProps[] }) {
  return (
    <View style={card.buttons}>
      {buttons.map((button, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a toggle changes its title, but keeps its place
        <Button key={index} kind={index < buttons.length - 1 ? "quiet" : "main"} style={card.button} {...button} />
      ))}
    </View>
  );
}

/** The cross in a card's top right corner. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  return <IconButton icon="BtnDelete" label="关闭" size={18} tint="textTip" onPress={onPress} style={card.close} />;
}

export const card = StyleSheet.create({
  summary: { padding: rem(16), flexDirection: "row", alignItems: "center", gap: rem(12) },
  texts: { flex: 1, gap: rem(6) },
  line: { flexDirection: "row", alignItems: "center", gap: rem(6) },
  /** For a text that would run under the cross. */
  besideClose: { marginRight: rem(24) },
  close: { position: "absolute", top: rem(2), right: rem(2) },
  buttons: { paddingHorizontal: rem(16), paddingBottom: rem(16), flexDirection: "row", gap: rem(12) },
  button: { flex: 1, minHeight: rem(44) },
});
