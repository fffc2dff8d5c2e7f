import { View } from "react-native";
import { radius, rem, space, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { Press, type PressProps } from "../base/Press";
import { Text } from "../base/Text";

interface CodePillProps extends Pick<PressProps, "disabled" | "onPress"> {
  text: string;
  /** Until the next code may be asked for: the pill is grey meanwhile. */
  secondsLeft?: number;
}

/** The face of a button that asks for a verification code. */
export function CodePill({ text, secondsLeft, ...press }: CodePillProps) {
  const styles = useStyles();
  const waiting = secondsLeft !== undefined;
  return (
    <Press label={waiting ? `${secondsLeft}秒后可重新获取` : text} style={styles.area} {...press}>
      <View style={[styles.pill, waiting && styles.waiting]}>
        <Text tone={waiting ? "textSub" : "textActive"} numberOfLines={1}>
          {text}
        </Text>
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  area: { height: TOUCH, paddingHorizontal: space.s, justifyContent: "center" },
  pill: {
    minWidth: rem(92),
    height: rem(30),
    paddingHorizontal: space.m,
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: color.textActive,
    alignItems: "center",
    justifyContent: "center",
  },
  waiting: { borderColor: color.hairline },
}));
