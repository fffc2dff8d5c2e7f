import { Fragment } from "react";
import { StyleSheet } from "react-native";
import { radius, space, TOUCH } from "@/common/layout";
import { IconButton, type IconButtonProps } from "../buttons/IconButton";
import { Line } from "../surfaces/Line";
import { ShadowBox } from "../surfaces/ShadowBox";

/** Round buttons that float over a map, joined into one column; a single one is a circle. */
export function MapButtons({ buttons }: { buttons: readonly IconButtonProps[] }) {
  return (
    <ShadowBox shadow="raised" style={styles.column}>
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
  column: { width: TOUCH, borderRadius: radius.full },
  line: { marginLeft: space.s, marginRight: space.s },
});
