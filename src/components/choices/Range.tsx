import { useRef, useState } from "react";
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from "react-native";
import { radius, space, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { onKeys } from "../base/keys";
import { draggedSideways } from "../motion/sideways";
import { cursorAt, moveCursor, type RangeScale, shareOf } from "./rangeScale";

const ACTIONS = [{ name: "increment" }, { name: "decrement" }];

interface RangeProps<Values> extends RangeScale {
  /** What a screen reader says is being set; two cursors add "下限" and "上限". */
  label: string;
  /** `[low, high]` for a range, `[value]` for a plain slider. */
  values: Values;
  /** Called during a drag, whenever a cursor reaches another step. */
  onChange: (values: Values) => void;
  style?: StyleProp<ViewStyle>;
}

interface Drag {
  startX: number;
  /** The value under the finger when it came down. */
  touched: number;
  /** Known with the first move. */
  taken?: { cursor: number; from: number };
}

/** A slider with one or two cursors that never cross, for finger, mouse and arrow keys. */
export function Range<Values extends readonly number[]>(props: RangeProps<Values>) {
  const { label, values, onChange, style, ...scale } = props;
  const { min, max, step } = scale;
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const drag = useRef<Drag>({ startX: 0, touched: min });
  const perPoint = (max - min) / Math.max(1, width - TOUCH);
  const names = values.length > 1 ? [`${label}下限`, `${label}上限`] : [label];
  const places = values.map((value) => shareOf(value, scale) * Math.max(0, width - TOUCH));
  const [litFrom = 0, litTo = 0] = places.length > 1 ? places : [0, ...places];

  const move = (cursor: number, wanted: number) => {
    const next: readonly number[] = moveCursor(values, cursor, wanted, scale);
    if (next[cursor] !== values[cursor]) onChange(next as Values);
  };

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const moved = nativeEvent.pageX - drag.current.startX;
    if (!drag.current.taken) {
      if (Math.abs(moved) < 2) return;
      const cursor = cursorAt(values, drag.current.touched, moved);
      drag.current.taken = { cursor, from: min + shareOf(values[cursor] ?? min, scale) * (max - min) };
    }
    move(drag.current.taken.cursor, drag.current.taken.from + moved * perPoint);
  };

  return (
    <View style={[styles.range, style]} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <View style={styles.track}>
        <View style={[styles.lit, { marginLeft: litFrom, width: litTo - litFrom }]} />
      </View>
      {values.map((value, cursor) => {
        const up = () => move(cursor, value + step);
        const down = () => move(cursor, value - step);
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
            onStartShouldSetResponder={() => true}
            onResponderTerminationRequest={() => false}
            onResponderGrant={({ nativeEvent: { pageX, locationX } }) => {
              drag.current = { startX: pageX, touched: value + (locationX - TOUCH / 2) * perPoint };
              // Keeps Android's scroll views from taking the drag over.
              return true;
            }}
            onResponderMove={follow}
            style={[styles.cursor, { left: places[cursor] }]}
          >
            <View style={styles.knob} />
          </View>
        );
      })}
    </View>
  );
}

const useStyles = themed((color) => ({
  range: { alignSelf: "stretch", height: TOUCH, justifyContent: "center" },
  track: { height: 4, marginHorizontal: TOUCH / 2, borderRadius: radius.full, backgroundColor: color.track },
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
