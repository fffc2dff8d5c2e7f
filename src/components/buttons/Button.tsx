import type { ReactNode } from "react";
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { useIsBusy } from "@/common/feedback";
import { radius, rem, space, TOUCH, touch } from "@/common/layout";
import { themed, useColors } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press, type PressProps } from "../base/Press";
import { Text } from "../base/Text";

const TONES = { main: "onColor", quiet: "textActive", plain: "textMain", danger: "danger" } as const;

export interface ButtonProps extends Pick<PressProps, "once" | "resting"> {
  title: string;
  /** While a returned promise is open the button is busy. */
  onPress: () => unknown;
  /** "main" is for the one thing a page is there for; "quiet" and "plain" stand beside it. "danger" takes something away. */
  kind?: keyof typeof TONES;
  /** A pill for rows and cards, in a touch area 44 points high. */
  small?: boolean;
  icon?: PictureKey;
  disabled?: boolean;
  /** Busy with work that something else has started: it shows a spinner and takes no presses. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A bar button as wide as its place. */
export function Button({
  title,
  onPress,
  kind = "main",
  small,
  icon,
  disabled,
  busy,
  once = true,
  resting,
  style,
}: ButtonProps) {
  const styles = useStyles();
  const colors = useColors();
  const tone = disabled ? "textTip" : TONES[kind];
  const ground = [styles.button, styles[disabled ? "plain" : kind]];
  const picture = icon && <Picture name={icon} size={small ? 16 : 20} tint={tone} />;
  // Not `disabled` while it works: that would throw the keyboard's focus off the button at every press.
  const face = (working: boolean) => (
    <>
      {busy || working ? <BusySign color={colors[tone]}>{picture}</BusySign> : picture}
      <Text size={small ? "body" : "lead"} bold tone={tone} numberOfLines={1}>
        {title}
      </Text>
    </>
  );

  return (
    <Press
      label={title}
      aria-busy={!!busy}
      disabled={disabled || busy}
      once={once}
      resting={resting}
      activeOpacity={0.7}
      onPress={() => onPress()}
      style={[small ? styles.pillArea : ground, style]}
    >
      {({ working }) =>
        small ? (
          <View style={[ground, styles.pill, tone === "onColor" && styles.mainPill]}>{face(working)}</View>
        ) : (
          face(working)
        )
      }
    </Press>
  );
}

/** Takes the picture's place, unless the busy cover shows a spinner already. */
function BusySign({ color, children }: { color: string; children: ReactNode }) {
  return useIsBusy() ? children : <ActivityIndicator aria-hidden color={color} />;
}

const useStyles = themed((color) => ({
  button: {
    minHeight: touch(48),
    paddingHorizontal: space.l,
    borderRadius: radius.m,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.s,
  },
  pillArea: { height: TOUCH, borderRadius: radius.full, justifyContent: "center" },
  pill: { minHeight: rem(34), paddingHorizontal: space.l, borderRadius: radius.full, gap: space.xs },
  main: { backgroundColor: color.themeColor },
  // Small white letters need the deeper green.
  mainPill: { backgroundColor: color.greenGround },
  quiet: { backgroundColor: color.quietGround },
  plain: { backgroundColor: color.fill },
  danger: { backgroundColor: color.fill },
}));
