import { StyleSheet, type ViewStyle } from "react-native";
import { Press } from "../base/Press";

interface TargetProps {
  label: string;
  box: Pick<ViewStyle, "left" | "top" | "width" | "height">;
  onPress: () => void;
}

/** An unseen button over a part of a drawing. It has exactly that part's size, or it would cover its neighbours. */
export const Target = ({ box, ...press }: TargetProps) => <Press {...press} dense style={[styles.target, box]} />;

const styles = StyleSheet.create({ target: { position: "absolute" } });
