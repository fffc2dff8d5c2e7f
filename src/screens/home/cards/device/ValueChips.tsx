import { ScrollView, StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { Constants, rem, Utils } from "@/common";
import { Picture, Press, Text } from "@/components";
import type { CollectDataRecord } from "@/records";
import { useAppSelector } from "@/store";

function iconOf(type: number, value: unknown): PictureKey | undefined {
  const icon = Constants.MONITOR_DATA_ICON[type];
  return typeof icon === "object" ? icon[Number(value) === 1 ? 1 : 0] : icon;
}

/** The values of one moment in a row, each under the picture of its data type. */
export function ValueChips({ latest, onPress }: { latest: CollectDataRecord; onPress: () => void }) {
  // After a first sign-in the units of the data types may arrive later than the data.
  useAppSelector((state) => state.collectDataType);

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {Utils.collectedValues(latest).map(({ type, name, textWithUnit }) => {
        const icon = iconOf(type, latest[type]);
        return (
          <Press key={type} label={`${name} ${textWithUnit}`} onPress={onPress} style={styles.chip}>
            <View style={styles.icon}>{icon && <Picture name={icon} size={24} />}</View>
            <Text size={12} tone="textSub" style={styles.text}>
              {textWithUnit}
            </Text>
          </Press>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: rem(8) },
  chip: { minWidth: rem(60), alignItems: "center", gap: rem(6), padding: rem(8) },
  icon: { height: rem(24) },
  // A unit from another font, such as ℃, would push its line down.
  text: { lineHeight: rem(16) },
});
