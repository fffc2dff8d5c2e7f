import { useState } from "react";
import { Dimensions, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { radius, safePaddingBottom, safePaddingTop, space } from "@/common/layout";
import { palettes, useThemeMode } from "@/common/theme";
import { Frame, type FrameProps } from "./Frame";
import { between } from "./motion";

export const SHEET_SHAPE = {
  paddingBottom: safePaddingBottom,
  borderTopLeftRadius: radius.l,
  borderTopRightRadius: radius.l,
  overflow: "hidden",
} as const;

export interface PopViewProps extends FrameProps {
  /** The bottom inset included. Without it the panel is as high as its content. */
  height?: number;
  /** Runs in place of `onCloseRequest` for a press on the mask. */
  onMaskPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A panel that slides up over a mask. It brings its ground, its corners and the bottom inset. */
export function PopView({ height, style, ...frame }: PopViewProps) {
  const [measured, setMeasured] = useState<number>();
  const mode = useThemeMode();
  const backgroundColor = palettes[frame.light ? "light" : mode].modal;
  const distance = measured || height || Dimensions.get("window").height;

  return (
    <Frame
      {...frame}
      place={styles.bottom}
      onLayout={(event) => setMeasured(event.nativeEvent.layout.height)}
      panelStyle={(progress) => [
        styles.panel,
        { height, backgroundColor, transform: [{ translateY: between(progress, distance, 0) }] },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  bottom: { justifyContent: "flex-end", paddingTop: safePaddingTop + space.xl },
  panel: { ...SHEET_SHAPE, flexShrink: 1 },
});
