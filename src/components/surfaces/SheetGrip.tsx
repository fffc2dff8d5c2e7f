import { View } from "react-native";
import { radius, rem } from "@/common/layout";
import { themed } from "@/common/theme";

/** The rounded top edge of a sheet that is pushed up over a picture. */
export function SheetGrip() {
  const styles = useStyles();
  return (
    <View style={styles.edge}>
      <View style={styles.grip} />
    </View>
  );
}

const useStyles = themed((color) => ({
  edge: {
    height: radius.l,
    alignItems: "center",
    justifyContent: "center",
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.modal,
  },
  grip: { width: rem(28), height: rem(3), borderRadius: radius.xs, backgroundColor: color.track },
}));
