import { ScrollView, View } from "react-native";
import { radius, rem, space } from "@/common/layout";
import { usePressGuard } from "@/common/loading/usePressGuard";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { IconButton } from "../buttons/IconButton";
import { type Month, monthTitle } from "./days";
import { CELL_WIDTH, useStrip } from "./useStrip";

const MONTHS = Array.from({ length: 12 }, (_, index) => index + 1);

/** A year between two arrows, over a strip of its months. */
export function MonthPicker({ value, onChange }: { value: Month; onChange: (month: Month) => void }) {
  const styles = useStyles();
  const { year } = value;
  const strip = useStrip(value.month);

  const choose = usePressGuard((change: Partial<Month>) => {
    if (change.month) strip.centre(change.month);
    onChange({ ...value, ...change });
  }, 500);
  const arrow = { size: 20, tint: "textActive", style: styles.arrow };

  return (
    <View style={styles.picker}>
      <View style={styles.years}>
        <IconButton icon="ArrowLeftSmall" label="上一年" {...arrow} onPress={() => choose({ year: year - 1 })} />
        <Text size="lead" tone="textActive" bold aria-live="polite">{`${year}年`}</Text>
        <IconButton icon="ArrowRightSmall" label="下一年" {...arrow} onPress={() => choose({ year: year + 1 })} />
      </View>
      <ScrollView ref={strip.ref} horizontal showsHorizontalScrollIndicator={false}>
        {MONTHS.map((month) => {
          const selected = month === value.month;
          return (
            <Press
              key={month}
              label={monthTitle({ year, month })}
              aria-pressed={selected}
              accessibilityState={{ selected }}
              onPress={() => selected || choose({ month })}
              style={styles.cell}
            >
              <View style={[styles.chip, selected && styles.filled]}>
                <Text tone={selected ? "onColor" : "textSub"} bold={selected} allowFontScaling={false}>
                  {`${month}月`}
                </Text>
              </View>
            </Press>
          );
        })}
      </ScrollView>
    </View>
  );
}

const useStyles = themed((color) => ({
  picker: { paddingBottom: space.s, backgroundColor: color.modal },
  years: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  arrow: { width: rem(88) },
  cell: { width: CELL_WIDTH, alignItems: "center" },
  chip: { width: rem(44), aspectRatio: 1, borderRadius: radius.full, alignItems: "center", justifyContent: "center" },
  filled: { backgroundColor: color.greenGround },
}));
