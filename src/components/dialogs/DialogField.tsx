import { View } from "react-native";
import { radius, space, TOUCH, textSize } from "@/common/layout";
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
  field: { justifyContent: "center", borderRadius: radius.s, backgroundColor: color.fill },
  input: { height: TOUCH, paddingHorizontal: space.m, fontSize: textSize.lead },
  unit: { position: "absolute", right: space.m },
}));
