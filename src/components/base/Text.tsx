import { Text as NativeText, type TextProps as NativeTextProps } from "react-native";
import { type TextSize, textSize } from "@/common/layout";
import { type ColorName, useColors } from "@/common/theme";

export interface TextProps extends NativeTextProps {
  size?: TextSize;
  tone?: ColorName;
  bold?: boolean;
  center?: boolean;
}

/** These tones do for symbols, but letters need 4.5 to 1 on every ground: a text gets the deeper twin. */
const READABLE: Partial<Record<ColorName, ColorName>> = {
  textActive: "textGreen",
  themeColor: "textGreen",
  textSub: "textGrey",
};

/** Every text of the app: scaled, and coloured by the theme. */
export function Text({ size = "body", tone = "textMain", bold, center, style, ...rest }: TextProps) {
  const color = useColors();
  return (
    <NativeText
      maxFontSizeMultiplier={1.3}
      style={[
        { fontSize: textSize[size], color: color[READABLE[tone] ?? tone] },
        bold && BOLD,
        center && CENTER,
        style,
      ]}
      {...rest}
    />
  );
}

const BOLD = { fontWeight: "600" } as const;
const CENTER = { textAlign: "center" } as const;
