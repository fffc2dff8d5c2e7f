import { StyleSheet, View } from "react-native";
import { radius } from "@/common/layout";
import { palettes } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { holdFocus } from "../overlays/holdFocus";
import type { TipLook } from "./tipLooks";

/** Whole points only: between two translucent bands a fraction shows as a seam. */
const band = (side: "width" | "height", size?: number) => [
  styles.veil,
  size === undefined ? styles.fill : { [side]: Math.round(size) },
];

/** Veils the screen with four bands around a tip's picture. Only the picture and its words can be pressed. */
export function TipLayer({ look, onPress }: { look: TipLook; onPress: () => void }) {
  const size = { width: Math.round(look.width), height: Math.round(look.height) };
  const place = [
    look.top === undefined ? styles.overWindow : styles.underWindow,
    look.right !== undefined && styles.atRight,
  ];

  return (
    <View ref={holdFocus} role="dialog" aria-modal aria-label="新手指引" style={styles.fill}>
      <View style={band("height", look.top)} />
      <View style={styles.row}>
        <View style={band("width", look.left)} />
        <Press label={`${look.words}，知道了`} once activeOpacity={1} onPress={onPress}>
          <Picture name={look.picture} contentFit="fill" style={size} />
          <View style={[styles.words, place]}>
            <Text bold allowFontScaling={false} style={styles.sentence}>
              {look.words}
            </Text>
            <View style={styles.pill}>
              <Text tone="onColor" allowFontScaling={false} style={styles.answer}>
                知道了
              </Text>
            </View>
          </View>
        </Press>
        <View style={band("width", look.right)} />
      </View>
      <View style={band("height", look.bottom)} />
    </View>
  );
}

// Not scaled, as the pictures are not.
const styles = StyleSheet.create({
  fill: { flex: 1 },
  veil: { backgroundColor: palettes.dark.tipGround },
  row: { flexDirection: "row", zIndex: 1 },
  words: {
    position: "absolute",
    left: 0,
    right: 0,
    padding: 12,
    gap: 10,
    alignItems: "flex-start",
    borderRadius: radius.m,
    // Opaque: the text of the page shows through the veil.
    backgroundColor: palettes.light.card,
  },
  overWindow: { bottom: 84 },
  underWindow: { top: 92 },
  atRight: { alignItems: "flex-end" },
  sentence: { fontSize: 15, color: palettes.light.textMain },
  pill: {
    paddingHorizontal: 18,
    paddingVertical: 7,
    borderRadius: radius.full,
    backgroundColor: palettes.light.greenGround,
  },
  answer: { fontSize: 14 },
});
