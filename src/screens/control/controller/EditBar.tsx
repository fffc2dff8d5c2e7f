import { Animated } from "react-native";
import { pixel, safePaddingBottom, space, themed, touch } from "@/common";
import { Button, type ButtonProps, between, raiseShield, useReveal } from "@/components";

export const EDIT_BAR_HEIGHT = space.m + touch(48) + space.l + safePaddingBottom;

/** The action of edit mode: it slides in over the bottom of the grid. */
export function EditBar({
  shown,
  onPress,
  ...button
}: Pick<ButtonProps, "title" | "kind" | "onPress"> & { shown: boolean }) {
  const styles = useStyles();
  const { progress, present } = useReveal(shown);
  if (!present) return null;

  const press = () => {
    // The bar leaves, and there may be keys under it.
    raiseShield();
    return onPress();
  };

  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY: between(progress, EDIT_BAR_HEIGHT, 0) }] }]}>
      <Button {...button} onPress={press} />
    </Animated.View>
  );
}

const useStyles = themed((color) => ({
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: EDIT_BAR_HEIGHT,
    paddingTop: space.m,
    paddingHorizontal: space.l,
    borderTopWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.nav,
  },
}));
