import type { Ref } from "react";
import { TextInput, type TextInputProps } from "react-native";
import { TOUCH, textSize } from "@/common/layout";
import { themed, useColors, useThemeMode } from "@/common/theme";

export interface InputProps extends TextInputProps {
  /** What a screen reader calls the field; the placeholder, unless given. */
  label?: string;
  ref?: Ref<TextInput>;
}

/** A bare text field in the theme's colours; every other field of the app is built on it. */
export function Input({ label, placeholder = "请输入", style, ...field }: InputProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <TextInput
      aria-label={label ?? placeholder}
      placeholder={placeholder}
      placeholderTextColor={colors.textGrey}
      cursorColor={colors.themeColor}
      keyboardAppearance={useThemeMode()}
      underlineColorAndroid="transparent"
      maxFontSizeMultiplier={1.3}
      style={[styles.field, field.editable === false && styles.locked, style]}
      {...field}
    />
  );
}

const useStyles = themed((color) => ({
  // The caret shows the focus. A browser's own ring ignores a width of 0 unless it is given a style.
  field: {
    minWidth: 0,
    minHeight: TOUCH,
    padding: 0,
    fontSize: textSize.lead,
    color: color.textMain,
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  locked: { color: color.textGrey },
}));
