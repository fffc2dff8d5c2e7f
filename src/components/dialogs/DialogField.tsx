import { View } from "react-native";
import { rem } from "@/common/layout";
import { themed } from "@/common/theme";
import { Text } from "../base/Text";
import { Input, type InputProps } from "../inputs/Input";

interface DialogFieldProps extends InputProps {
  label: string;
  unit?: string;
}

/** The one-line field of a dialog. */
export function DialogField({ unit, style, ...input }: DialogFieldProps) {
  const styles = useStyles();
  return (
    <View style={styles.field}>
      <Input style={[styles.input, style]} {...input} />
      {!!unit && (
        <Text tone="textSub" style={styles.unit}>
          {unit}
        </Text>
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  field: { justifyContent: "center", borderRadius: rem(8), backgroundColor: color.fill },
  input: { height: rem(44), paddingHorizontal: rem(12), fontSize: rem(15) },
  unit: { position: "absolute", right: rem(12) },
}));
