import { type ReactNode, useContext, useState } from "react";
import { Animated, type StyleProp, View, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { radius, rem, space, touch } from "@/common/layout";
import { themed } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Text } from "../base/Text";
import { useGlide } from "../motion/useGlide";
import { SHADOWS } from "../surfaces/ShadowBox";
import { OnBlockCard } from "./Block";
import { Input, type InputProps } from "./Input";

export interface AnimatedInputProps extends Omit<InputProps, "style"> {
  iconLeft?: PictureKey;
  /** After the field: a unit as a text, or a button. */
  right?: ReactNode;
  /** A soft shadow lifts the row while it has the focus. */
  withShadowEffect?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The field of forms: a green bar grows at its left edge while it has the focus. `multiline` makes it a tall one. */
export function AnimatedInput({
  iconLeft,
  right,
  withShadowEffect,
  style,
  onFocus,
  onBlur,
  ...field
}: AnimatedInputProps) {
  const styles = useStyles();
  const framed = !useContext(OnBlockCard);
  const [focused, setFocused] = useState(false);
  const scaleY = useGlide(focused ? 1 : 0);

  return (
    <View style={[styles.row, framed && styles.frame, withShadowEffect && focused && styles.lifted, style]}>
      {iconLeft && <Picture name={iconLeft} size={18} tint={focused ? "textActive" : "textSub"} style={styles.icon} />}
      <Input
        onFocus={(event) => {
          onFocus?.(event);
          setFocused(true);
        }}
        onBlur={(event) => {
          onBlur?.(event);
          setFocused(false);
        }}
        style={[styles.field, field.multiline && styles.tall]}
        {...field}
      />
      {right ? (
        <View style={styles.right}>
          {typeof right === "string" ? (
            <Text tone="textSub" style={styles.unit}>
              {right}
            </Text>
          ) : (
            right
          )}
        </View>
      ) : null}
      <Animated.View style={[styles.bar, { transform: [{ scaleY }] }]} />
    </View>
  );
}

const useStyles = themed((color) => ({
  row: { flexDirection: "row", alignItems: "center", overflow: "hidden" },
  frame: { borderRadius: radius.m, borderWidth: 1, borderColor: color.hairline, backgroundColor: color.card },
  lifted: { boxShadow: SHADOWS.card },
  icon: { marginLeft: space.l, marginRight: -space.xs },
  field: { flex: 1, minHeight: touch(48), paddingHorizontal: space.l },
  tall: { minHeight: rem(120), paddingVertical: space.m, textAlignVertical: "top" },
  right: { marginRight: space.xs },
  unit: { marginRight: space.m },
  bar: {
    position: "absolute",
    top: space.m,
    bottom: space.m,
    left: 0,
    width: 3,
    borderTopRightRadius: radius.xs,
    borderBottomRightRadius: radius.xs,
    backgroundColor: color.themeColor,
  },
}));
