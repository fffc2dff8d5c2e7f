import { Text as NativeText, type TextProps as NativeTextProps } from "react-native";
import { type TextSize, textSize } from "@/common/layout";
import { type ColorName, useColors } from "@/common/theme";

export interface TextProps extends NativeTextProps {
  size?: TextSize;
  tone?: ColorName;
  bold?: boolean;
  center?: boolean;
}

/** Every text of the app: scaled, and coloured by the theme. */
export function Text({ size = "body", tone = "textMain", bold, center, style, ...rest }: TextProps) {
  const color = useColors();
  return (
    <NativeText
      maxFontSizeMultiplier={1.3}
      style={[{ fontSize: textSize[size], color: color[tone] }, bold && BOLD, center && CENTER, style]}
      {...rest}
    />
  );
}

const BOLD = { fontWeight: "600" } as const;
const CENTER = { textAlign: "center" } as const;
