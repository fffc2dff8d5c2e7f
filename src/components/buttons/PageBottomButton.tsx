import { View } from "react-native";
import { safePaddingBottom, space, touch } from "@/common/layout";
import { themed } from "@/common/theme";
import { Button, type ButtonProps } from "./Button";

/** What a list leaves free at its end, so that its last row comes out from under the button. */
export const PAGE_BOTTOM_ROOM = touch(48) + 2 * space.l + safePaddingBottom;

/**
 * The confirming button over the bottom of a list, whose rows end above it instead of showing around it.
 * A `Page`'s `footer` takes its own room instead.
 */
export function PageBottomButton(props: Omit<ButtonProps, "style" | "small">) {
  return (
    <View style={useStyles().ground}>
      <Button {...props} />
    </View>
  );
}

const useStyles = themed((color) => ({
  ground: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: space.l,
    paddingTop: space.m,
    paddingBottom: space.l + safePaddingBottom,
    backgroundColor: color.backgroundMain,
  },
}));
