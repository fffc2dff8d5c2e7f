import { View, type ViewProps } from "react-native";
import { radius } from "@/common/layout";
import { themed } from "@/common/theme";

/** A box with a dashed border. */
export function DashLineBox({ style, ...rest }: ViewProps) {
  return <View style={[useStyles().box, style]} {...rest} />;
}

const useStyles = themed((color) => ({
  box: { borderWidth: 1, borderStyle: "dashed", borderColor: color.track, borderRadius: radius.s },
}));
