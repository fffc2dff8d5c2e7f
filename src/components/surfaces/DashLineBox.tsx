import { View, type ViewProps } from "react-native";
import { rem } from "@/common/layout";
import { themed } from "@/common/theme";

/** A box with a dashed border. */
export function DashLineBox({ style, ...rest }: ViewProps) {
  return <View style={[useStyles().box, style]} {...rest} />;
}

const useStyles = themed((color) => ({
  box: { borderWidth: 1, borderStyle: "dashed", borderColor: color.track, borderRadius: rem(8) },
}));
