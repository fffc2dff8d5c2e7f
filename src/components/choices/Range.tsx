import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { radius, space, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { onKeys } from "../base/keys";
import { Picture } from "../base/Picture";
import { draggedSideways } from "../motion/sideways";
import { useSidewaysDrag } from "../motion/useSidewaysDrag";
import { dragCursor, moveCursor, type RangeScale, shareOf } from "./rangeScale";

const ACTIONS = [{ name: "increment" }, { name: "decrement" }];

interface RangeProps<Values> extends RangeScale {
  /** What a screen reader says is being set; two cursors add "下限" and "上限". */
  label: string;
  /** `[low, high]` for a range, `[value]` for a plain slider. */
  values: Values;
  /** Called during a drag, whenever a cursor reaches another step. */
  onChange: (values: Values) => void;
  /** Makes it a seek bar: a tap or a drag anywhere takes the cursor there, and this hears where it ended. */
  onSettle?: (values: Values) => void;
  /** In place of the theme's. */
  look?: { lit: string; track: string; knob: PictureKey };
  style?: StyleProp<ViewStyle>;
}

/** A slider with one or two cursors that never cross, for finger, mouse and arrow keys. */
export function Range<Values extends readonly number[]>(props: RangeProps<Values>) {
  const { label, values, onChange, onSettle, look, style, ...scale } = props;
  const { min, max, step } = scale;
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const perPoint = (max - min) / Math.max(1, width - TOUCH);
  const names = values.length > 1 ? [`${label}下限`, `${label}上限`] : [label];
  const places = values.map((value) => shareOf(value, scale) * Math.max(0, width - TOUCH));
  const [litFrom = 0, litTo = 0] = places.length > 1 ? places : [0, ...places];

  const { grip, surface } = useSidewaysDrag({ value: values, onChange, onEnd: onSettle });
  /** The value at a place of a touch area in whose middle `middle` stands. */
  const valueAt = (place: number, middle: number) => middle + (place - TOUCH / 2) * perPoint;

  const nudge = (cursor: number, wanted: number) => {
    const next = moveCursor(values, cursor, wanted, scale);
    if (next[cursor] === values[cursor]) return;
    onChange(next);
    onSettle?.(next);
  };

  return (
    <View {...surface} style={[styles.range, style]} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <View style={[styles.track, look && { backgroundColor: look.track }]}>
        <View
          style={[styles.lit, look && { backgroundColor: look.lit }, { marginLeft: litFrom, width: litTo - litFrom }]}
        />
      </View>
      {onSettle && (
        <View
          {...grip((start, at, by) => moveCursor(start, 0, valueAt(at, min) + by * perPoint, scale))}
          style={styles.seekBar}
        />
      )}
      {values.map((value, cursor) => {
        const up = () => nudge(cursor, value + step);
        const down = () => nudge(cursor, value - step);
        return (
          <View
            key={names[cursor]}
            accessible
            role="slider"
            tabIndex={0}
            aria-label={names[cursor]}
            aria-valuemin={min}
            aria-valuemax={max}
            aria-valuenow={value}
            accessibilityActions={ACTIONS}
            onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === "increment" ? up() : down())}
            {...onKeys({ ArrowRight: up, ArrowUp: up, ArrowLeft: down, ArrowDown: down })}
            {...grip((start, at, by) => dragCursor(start, valueAt(at, value), by * perPoint, scale))}
            style={[styles.cursor, { left: places[cursor] }]}
          >
            <View style={look ? styles.pictured : styles.knob}>
              {look && <Picture name={look.knob} style={styles.fill} />}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = themed((color) => ({
  range: { alignSelf: "stretch", height: TOUCH, justifyContent: "center" },
  track: {
    height: 4,
    marginHorizontal: TOUCH / 2,
    borderRadius: radius.full,
    backgroundColor: color.track,
    pointerEvents: "none",
  },
  seekBar: { ...StyleSheet.absoluteFill, ...draggedSideways },
  pictured: { flex: 1, pointerEvents: "none" },
  fill: { flex: 1 },
  lit: { height: 4, borderRadius: radius.full, backgroundColor: color.themeColor },
  cursor: {
    position: "absolute",
    width: TOUCH,
    height: TOUCH,
    padding: space.m,
    borderRadius: TOUCH / 2,
    cursor: "pointer",
    ...draggedSideways,
  },
  knob: {
    flex: 1,
    borderRadius: TOUCH / 2,
    borderWidth: 2,
    borderColor: color.themeColor,
    backgroundColor: color.onColor,
    pointerEvents: "none",
  },
}));
