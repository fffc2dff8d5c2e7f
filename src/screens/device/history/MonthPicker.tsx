import { useRef } from "react";
import { View } from "react-native";
import { radius, rem, space, themed, usePressGuard } from "@/common";
import { IconButton, type Month, monthTitle, Strip, type StripHandle, Text } from "@/components";

const MONTHS = Array.from({ length: 12 }, (_, index) => index + 1);

/** A year between two arrows, over a strip of its months. */
export function MonthPicker({ value, onChange }: { value: Month; onChange: (month: Month) => void }) {
  const styles = useStyles();
  const { year } = value;
  const strip = useRef<StripHandle>(null);

  const [choose, resting] = usePressGuard((change: Partial<Month>) => {
    if (change.month) strip.current?.centre(change.month);
    onChange({ ...value, ...change });
  }, 500);
  const arrow = { size: 20, tint: "textActive", style: styles.arrow };

  return (
    <View aria-disabled={resting} style={styles.picker}>
      <View style={styles.years}>
        <IconButton icon="ArrowLeftSmall" label="上一年" {...arrow} onPress={() => choose({ year: year - 1 })} />
        <Text size="lead" tone="textActive" bold aria-live="polite">{`${year}年`}</Text>
        <IconButton icon="ArrowRightSmall" label="下一年" {...arrow} onPress={() => choose({ year: year + 1 })} />
      </View>
      <Strip
        ref={strip}
        labels={MONTHS.map((month) => monthTitle({ year, month }))}
        chosen={value.month}
        onChoose={(month) => choose({ month })}
        renderCell={(month, selected) => (
          <View style={[styles.chip, selected && styles.filled]}>
            <Text tone={selected ? "onColor" : "textSub"} bold={selected} allowFontScaling={false}>{`${month}月`}</Text>
          </View>
        )}
      />
    </View>
  );
}

const useStyles = themed((color) => ({
  picker: { paddingBottom: space.s, backgroundColor: color.modal },
  years: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  arrow: { width: rem(88) },
  chip: { width: rem(44), aspectRatio: 1, borderRadius: radius.full, alignItems: "center", justifyContent: "center" },
  filled: { backgroundColor: color.greenGround },
}));
