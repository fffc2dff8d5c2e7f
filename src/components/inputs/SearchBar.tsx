import { type StyleProp, View, type ViewStyle } from "react-native";
import { radius, space, TOUCH, textSize } from "@/common/layout";
import { themed } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Input, type InputProps } from "./Input";

interface SearchBarProps extends Omit<InputProps, "style"> {
  /** Gets the text as it stands: possibly empty, never trimmed. */
  onSubmit?: (text: string) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A search field that reports its text when the user presses the keyboard's search key. */
export function SearchBar({ placeholder = "搜索", onSubmit, style, ...field }: SearchBarProps) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, style]}>
      <Picture name="IconSearch" size={18} tint="textTip" />
      <Input
        placeholder={placeholder}
        enterKeyHint="search"
        autoCapitalize="none"
        autoCorrect={false}
        onSubmitEditing={(event) => onSubmit?.(event.nativeEvent.text)}
        style={styles.field}
        {...field}
      />
    </View>
  );
}

const useStyles = themed((color) => ({
  bar: {
    height: TOUCH,
    paddingHorizontal: space.l,
    borderRadius: radius.full,
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    backgroundColor: color.fill,
  },
  field: { flex: 1, height: "100%", fontSize: textSize.body },
}));
