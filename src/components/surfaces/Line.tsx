import { type StyleProp, View, type ViewStyle } from "react-native";
import { pixel, rem } from "@/common/layout";
import { themed } from "@/common/theme";

/** A separator one physical pixel high; it begins `inset` points from the left. */
export function Line({ inset = 0, style }: { inset?: number; style?: StyleProp<ViewStyle> }) {
  return <View style={[useStyles().line, { marginLeft: rem(inset) }, style]} />;
}

const useStyles = themed((color) => ({
  line: { alignSelf: "stretch", height: pixel, backgroundColor: color.hairline },
}));
