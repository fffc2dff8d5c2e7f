import { Fragment } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { rem } from "@/common/layout";
import { IconButton, type IconButtonProps } from "../buttons/IconButton";
import { Line } from "../surfaces/Line";
import { ShadowBox } from "../surfaces/ShadowBox";

export interface MapButtonsProps {
  /** Top to bottom; a single one is a circle. */
  buttons: IconButtonProps[];
  /** Moves them from their place near the bottom right corner. */
  style?: StyleProp<ViewStyle>;
}

/** How long a button that locates, clears or opens a screen ignores further presses. */
export const MAP_BUTTON_GUARD = 1500;

/** Round buttons that float over a map, joined into one column. */
export function MapButtons({ buttons, style }: MapButtonsProps) {
  return (
    <ShadowBox shadow="raised" style={[styles.column, style]}>
      {buttons.map((button, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a toggle changes its label and picture, but keeps its place
        <Fragment key={index}>
          {index > 0 && <Line style={styles.line} />}
          <IconButton tint="navIcon" {...button} />
        </Fragment>
      ))}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  column: { position: "absolute", right: rem(16), bottom: rem(40), width: rem(44), borderRadius: rem(22) },
  line: { marginLeft: rem(10), marginRight: rem(10) },
});
