import { View, type ViewProps } from "react-native";
import { themed } from "@/common/theme";

/** The root of a screen: it fills the screen with the theme's main background. */
export function ThemeBackgroundContainer({ style, ...rest }: ViewProps) {
  return <View style={[useStyles().screen, style]} {...rest} />;
}

const useStyles = themed((color) => ({ screen: { flex: 1, backgroundColor: color.backgroundMain } }));
