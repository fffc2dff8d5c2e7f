import { StyleSheet } from "react-native";
import { safePaddingBottom, space, touch } from "@/common/layout";
import { Button, type ButtonProps } from "./Button";

/** What a list leaves free at its end, so that its last row comes out from under the button. */
export const PAGE_BOTTOM_ROOM = touch(48) + 2 * space.l + safePaddingBottom;

/** The confirming button, floating over the bottom of a map or a list. A `Page`'s `footer` takes its own room instead. */
export function PageBottomButton(props: Omit<ButtonProps, "style" | "small">) {
  return <Button style={styles.floating} {...props} />;
}

const styles = StyleSheet.create({
  floating: { position: "absolute", left: space.l, right: space.l, bottom: space.l + safePaddingBottom },
});
