import type { ReactNode } from "react";
import { Animated, Keyboard, StyleSheet } from "react-native";
import { rem, safePaddingBottom } from "@/common/layout";
import { palettes, ThemeModeContext } from "@/common/theme";
import { Frame, type FrameProps } from "../overlays/Frame";
import { between, rising } from "../overlays/motion";
import { SHEET_SHAPE } from "../overlays/PopView";
import { useReveal } from "../overlays/useReveal";

const SHEET_HEIGHT = rem(258) + safePaddingBottom;

interface DialogOverSheetProps extends FrameProps {
  /** A head row and wheels; they keep the light colours. */
  sheet: ReactNode;
  sheetVisible: boolean;
}

/** A centred dialog that moves up for a sheet of wheels. Both stay in reach, and the sheet leaves first. */
export function DialogOverSheet({ sheet, sheetVisible, children, ...frame }: DialogOverSheetProps) {
  const { progress, present } = useReveal(sheetVisible);
  const slide = (from: number, to: number) => ({ transform: [{ translateY: between(progress, from, to) }] });

  return (
    <Frame
      {...frame}
      visible={frame.visible || present}
      onMaskPress={Keyboard.dismiss}
      panelStyle={(shown) => [styles.panel, rising(shown)]}
    >
      <Animated.View style={slide(0, -SHEET_HEIGHT / 2)}>{children}</Animated.View>
      {present && (
        <Animated.View style={[styles.sheet, slide(SHEET_HEIGHT, 0)]}>
          <ThemeModeContext value="light">{sheet}</ThemeModeContext>
        </Animated.View>
      )}
    </Frame>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: "center", justifyContent: "center", pointerEvents: "box-none" },
  sheet: {
    ...SHEET_SHAPE,
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: SHEET_HEIGHT,
    backgroundColor: palettes.light.modal,
  },
});
