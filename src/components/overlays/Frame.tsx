import type { ComponentProps, ReactNode } from "react";
import { Animated, Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { useBack } from "@/common/navigation";
import { ThemeModeContext, useColors, useThemeMode } from "@/common/theme";
import { KeyboardAvoidingView } from "@/platform/keyboard";
import { Layer } from "../layer/Layer";
import { holdFocus } from "./holdFocus";
import { Shield } from "./Shield";
import { useReveal } from "./useReveal";

export interface FrameProps {
  visible: boolean;
  /** The mask or the back key was pressed. The frame never closes by itself. */
  onCloseRequest?: () => void;
  /** A movement has ended, with the new visibility. */
  onAnimationEnd?: (visible: boolean) => void;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** Keeps the light colours in dark mode too. */
  light?: boolean;
  children: ReactNode;
}

type PanelProps = ComponentProps<typeof Animated.View>;

interface Props extends FrameProps, Pick<PanelProps, "role" | "onLayout"> {
  /** Where the panel stands in the window. */
  place?: ViewStyle;
  /** The panel's style while `progress` runs from 0 (gone) to 1 (open). */
  panelStyle: (progress: Animated.Value) => PanelProps["style"];
  onMaskPress?: () => void;
}

/** What all sheets and dialogs share: the layer, the mask, the movement, the back key and the room for the keyboard. */
export function Frame({ visible, onCloseRequest, onAnimationEnd, onMaskPress = onCloseRequest, ...panel }: Props) {
  const { progress, present, settled } = useReveal(visible, onAnimationEnd, { fullTime: true });
  const mode = useThemeMode();
  const color = useColors();
  useBack(() => void onCloseRequest?.(), present);
  if (!present) return null;

  return (
    <Layer>
      <ThemeModeContext value={panel.light ? "light" : mode}>
        {/* VoiceOver skips only the siblings of a modal view, and the screen is a sibling of this one. */}
        <View accessibilityViewIsModal style={styles.cover}>
          <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: color.mask, opacity: progress }]} />
          <Pressable
            testID="mask"
            aria-hidden
            tabIndex={-1}
            style={StyleSheet.absoluteFill}
            onPress={() => onMaskPress?.()}
          />
          <KeyboardAvoidingView behavior="padding" style={[styles.room, panel.place]}>
            <Animated.View
              ref={holdFocus}
              role={panel.role ?? "dialog"}
              aria-modal
              aria-label={panel.label}
              onAccessibilityEscape={onCloseRequest}
              onLayout={panel.onLayout}
              style={panel.panelStyle(progress)}
            >
              {panel.children}
            </Animated.View>
          </KeyboardAvoidingView>
          {!(visible && settled) && <Shield />}
        </View>
      </ThemeModeContext>
    </Layer>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "auto" },
  room: { flex: 1, pointerEvents: "box-none" },
});
