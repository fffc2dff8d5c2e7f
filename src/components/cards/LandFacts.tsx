import { View } from "react-native";
import { rem, space } from "@/common/layout";
import { themed } from "@/common/theme";
import type { LandParcelRecord } from "@/records";
import { Text } from "../base/Text";

const OPEN_STATES = ["未开放", "已开放"];

/** One line with a land's area and whether it is open. */
export function LandFacts({ land }: { land: LandParcelRecord }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text tone="textSub" numberOfLines={1} style={styles.area}>
        地块面积：{land.area}
        {land.area_unit_name}
      </Text>
      <View style={styles.separator} />
      <Text tone="textActive">{OPEN_STATES[land.open_status ?? -1] ?? "未知"}</Text>
    </View>
  );
}

const useStyles = themed((color) => ({
  line: { flexDirection: "row", alignItems: "center", gap: space.s },
  area: { flexShrink: 1 },
  separator: { width: 1, height: rem(12), backgroundColor: color.track },
}));
