import { StyleSheet, View } from "react-native";
import { rem } from "@/common/layout";
import { Text } from "../base/Text";
import { IconButton } from "../buttons/IconButton";
import { type Month, monthTitle } from "./days";

interface MonthHeadProps {
  month: Month;
  tint?: string;
  onTurn: (months: -1 | 1) => void;
}

/** The name of a month between two arrows. */
export function MonthHead({ month, tint = "textActive", onTurn }: MonthHeadProps) {
  return (
    <View style={styles.head}>
      <IconButton icon="ArrowLeftSmall" label="上个月" size={20} tint={tint} onPress={() => onTurn(-1)} />
      <Text size="lead" bold center aria-live="polite" style={styles.title}>
        {monthTitle(month)}
      </Text>
      <IconButton icon="ArrowRightSmall" label="下个月" size={20} tint={tint} onPress={() => onTurn(1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  title: { width: rem(150) },
});
