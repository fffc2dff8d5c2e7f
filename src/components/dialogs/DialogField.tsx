import { TextInput, type TextInputProps, View } from "react-native";
import { rem } from "@/common/layout";
import { themed, useColors } from "@/common/theme";
import { Text } from "../base/Text";

interface DialogFieldProps extends TextInputProps {
  /** What a screen reader says, in Chinese. */
  label: string;
  unit?: string;
}

/** The framed one-line field of a dialog. */
export function DialogField({ label, unit, style, ...input }: DialogFieldProps) {
  const styles = useStyles();
  const color = useColors();
  return (
    <View style={styles.field}>
      <TextInput aria-label={label} placeholderTextColor={color.textTip} style={[styles.input, style]} {...input} />
      {!!unit && (
        <Text tone="textSub" style={styles.unit}>
          {unit}
        </Text>
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  field: { justifyContent: "center" },
  input: {
    height: rem(44),
    paddingVertical: 0,
    paddingHorizontal: rem(12),
    borderRadius: rem(8),
    fontSize: rem(14),
    color: color.textMain,
    backgroundColor: color.fill,
    outlineColor: color.themeColor,
  },
  unit: { position: "absolute", right: rem(12) },
}));
