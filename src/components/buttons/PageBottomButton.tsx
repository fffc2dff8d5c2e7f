import { StyleSheet } from "react-native";
import { rem, safePaddingBottom } from "@/common/layout";
import { Button, type ButtonProps } from "./Button";

/** The confirming button, floating over the bottom of a map or a list. A `Page`'s `footer` takes its own room instead. */
export function PageBottomButton(props: Omit<ButtonProps, "style" | "small">) {
  return <Button style={styles.floating} {...props} />;
}

const styles = StyleSheet.create({
  floating: { position: "absolute", left: rem(16), right: rem(16), bottom: rem(16) + safePaddingBottom },
});
