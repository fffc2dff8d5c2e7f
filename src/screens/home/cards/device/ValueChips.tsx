import { ScrollView, StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { Constants, collectedValues, rem, space, useDictionaries } from "@/common";
import { LatestValue, Picture, Press, Text } from "@/components";
import type { CollectDataRecord } from "@/records";

function iconOf(type: number, value: unknown): PictureKey | undefined {
  const icon = Constants.MONITOR_DATA_ICON[type];
  return typeof icon === "object" ? icon[Number(value) === 1 ? 1 : 0] : icon;
}

/** The values of one moment in a row, each between the picture and the name of its data type. */
export function ValueChips({ latest, onPress }: { latest: CollectDataRecord; onPress: () => void }) {
  useDictionaries();

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {collectedValues(latest).map(({ type, name, text, unit, textWithUnit }) => {
        const icon = iconOf(type, latest[type]);
        return (
          <Press key={type} label={`${name} ${textWithUnit}`} readsTexts onPress={onPress} style={styles.chip}>
            <View style={styles.icon}>{icon && <Picture name={icon} size={24} />}</View>
            <LatestValue size="lead" style={styles.value}>
              {text}
              <Text size="caption" tone="textSub">
                {unit}
              </Text>
            </LatestValue>
            <Text size="caption" tone="textSub">
              {name}
            </Text>
          </Press>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, paddingHorizontal: space.s },
  chip: { flexGrow: 1, minWidth: rem(72), alignItems: "center", padding: space.s },
  icon: { height: rem(24), marginBottom: space.xs },
  // A unit from another font, such as ℃, would push its line down.
  value: { lineHeight: rem(22) },
});
