import { Animated, StyleSheet, View } from "react-native";
import { radius, space, TOUCH, themed } from "@/common";
import { Halo, Picture, Press, type PressProps, Text, useGlide, useSwitchState } from "@/components";
import { CELL_WIDTH } from "./cell";
import { paintOf } from "./paintOf";

const WIDTH = Math.min(80, CELL_WIDTH - space.l);
const HEIGHT = 28;
const RIM = 2;
const SLIDE = 200;

interface Switch2Props extends Pick<PressProps, "label" | "disabled" | "onLongPress"> {
  checked: boolean;
  /** Such as "#2B9A4E". */
  checkedColor: string;
  /** Called when the slide after a tap has ended; two quick taps call nothing. */
  onChange?: (checked: boolean) => unknown;
}

/** The ON / OFF toggle of a controller's output. After each slide it stands where `checked` says, not where it was tapped. */
export function Switch2({ label, checked, checkedColor, onChange, ...press }: Switch2Props) {
  const styles = useStyles();
  const reportAndFollow = (tapped: boolean) => {
    onChange?.(tapped);
    return false;
  };
  const { on, taps, toggle } = useSwitchState({ checked, onSwitch: reportAndFollow }, SLIDE);
  const position = useGlide(on ? 1 : 0, SLIDE);
  const { ground, ink } = paintOf(checkedColor);
  const word = on ? "ON" : "OFF";

  return (
    <Press
      {...press}
      role="switch"
      label={`${label} ${word}`}
      aria-checked={on}
      activeOpacity={1}
      onPress={toggle}
      style={[styles.area, press.disabled && styles.disabled]}
    >
      <View style={styles.track}>
        {taps > 0 && <Halo key={taps} />}
        <Animated.View style={[styles.layer, { backgroundColor: ground, opacity: position }]} />
        <Text size="caption" bold center style={[styles.word, on ? { left: RIM, color: ink } : { right: RIM }]}>
          {word}
        </Text>
        <Animated.View
          style={[styles.knob, { transform: [{ translateX: Animated.multiply(position, WIDTH / 2 - RIM) }] }]}
        >
          <Picture name="SwitchHandler" style={styles.grip} />
        </Animated.View>
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  area: { height: TOUCH, borderRadius: radius.full, justifyContent: "center" },
  disabled: { opacity: 0.7 },
  track: {
    width: WIDTH,
    height: HEIGHT,
    padding: RIM,
    borderRadius: radius.full,
    justifyContent: "center",
    backgroundColor: color.track,
    pointerEvents: "none",
  },
  layer: { ...StyleSheet.absoluteFill, borderRadius: radius.full },
  word: { position: "absolute", width: WIDTH / 2 - RIM },
  knob: {
    width: WIDTH / 2 - RIM,
    height: HEIGHT - 2 * RIM,
    borderRadius: radius.full,
    alignItems: "center",
    backgroundColor: color.onColor,
  },
  grip: { width: HEIGHT - 2 * RIM, height: HEIGHT - 2 * RIM },
}));
