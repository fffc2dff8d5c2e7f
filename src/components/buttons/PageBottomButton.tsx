import { StyleSheet } from "react-native";
import { safePaddingBottom, space } from "@/common/layout";
import { Button, type ButtonProps } from "./Button";

/** The confirming button, floating over the bottom of a map or a list. A `Page`'s `footer` takes its own room instead. */
export function PageBottomButton(props: Omit<ButtonProps, "style" | "small">) {
  return <Button style={styles.floating} {...props} />;
}

const styles = StyleSheet.create({
  floating: { position: "absolute", left: space.l, right: space.l, bottom: space.l + safePaddingBottom },
});
