import { Animated, StyleSheet, View } from "react-native";
import { rem, space, TOUCH, touch } from "@/common/layout";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { Halo } from "../motion/Halo";
import { useCycle, useGlide } from "../motion/useGlide";
import { SLIDE, type SwitchState, useSwitchState } from "./useSwitchState";

const WIDTH = touch(46);
const HEIGHT = rem(26);
const RIM = rem(2);

export interface SwitchProps extends SwitchState {
  /** What a screen reader says is being switched. */
  label: string;
  disabled?: boolean;
  /** Busy beyond the promise of `onSwitch`, as while a device has yet to confirm: an arc turns on the handle, and taps are ignored. */
  loading?: boolean;
  /** One character on the track, such as "开". */
  checkedLabel?: string;
  unCheckedLabel?: string;
}

/** An on/off switch: in a form with `onChange`, or by itself with `onSwitch`. */
export function Switch({ label, disabled, loading, checkedLabel, unCheckedLabel, ...state }: SwitchProps) {
  const styles = useStyles();
  const { on, saving, taps, toggle } = useSwitchState(state);
  const busy = loading || saving;
  const position = useGlide(on ? 1 : 0, SLIDE);
  const rotate = useCycle(1000, busy).interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  const word = on ? checkedLabel : unCheckedLabel;

  // Not `disabled` while busy: that would throw the keyboard's focus off the switch after every change.
  return (
    <Press
      role="switch"
      label={label}
      aria-checked={on}
      aria-busy={busy}
      resting={busy}
      disabled={disabled}
      activeOpacity={1}
      onPress={busy ? undefined : toggle}
      style={[styles.area, disabled && styles.disabled]}
    >
      <View style={styles.track}>
        {taps > 0 && <Halo key={taps} />}
        <Animated.View style={[styles.lit, { opacity: position }]} />
        {word ? (
          <Text size="caption" tone="onColor" center style={[styles.word, on ? { left: RIM } : { right: RIM }]}>
            {word}
          </Text>
        ) : null}
        <Animated.View
          style={[styles.handle, { transform: [{ translateX: Animated.multiply(position, WIDTH - HEIGHT) }] }]}
        >
          {busy && <Animated.View style={[styles.arc, { transform: [{ rotate }] }]} />}
        </Animated.View>
      </View>
    </Press>
  );
}

const round = { borderRadius: HEIGHT / 2 };

const useStyles = themed((color) => ({
  area: { width: WIDTH, height: TOUCH, justifyContent: "center" },
  disabled: { opacity: 0.5 },
  track: { ...round, height: HEIGHT, padding: RIM, justifyContent: "center", backgroundColor: color.track },
  lit: { ...StyleSheet.absoluteFill, ...round, backgroundColor: color.themeColor },
  word: { position: "absolute", width: WIDTH - HEIGHT },
  handle: {
    ...round,
    width: HEIGHT - 2 * RIM,
    height: HEIGHT - 2 * RIM,
    padding: space.xs,
    backgroundColor: color.onColor,
  },
  arc: { ...round, flex: 1, borderWidth: 1.5, borderColor: color.themeTint, borderTopColor: color.themeColor },
}));
