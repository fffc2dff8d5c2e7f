import { View } from "react-native";
import { radius, rem, space, TOUCH, themed } from "@/common";
import { Press, Text } from "@/components";

interface SeriesTypeSelectorProps {
  title: string;
  labels: readonly string[];
  index: number;
  /** The look of the curve that it chooses. */
  color: string;
  dashed?: boolean;
  onChange: (index: number) => void;
}

/** A title and its choices, three in a row. */
export function SeriesTypeSelector({ title, labels, index, color, dashed, onChange }: SeriesTypeSelectorProps) {
  const styles = useStyles();
  const stroke = <View style={[styles.stroke, { backgroundColor: color }]} />;
  return (
    <View>
      <View style={styles.title}>
        <View style={[styles.curve, dashed && styles.dashed]}>
          {stroke}
          {stroke}
        </View>
        <Text bold>{`${title}:`}</Text>
      </View>
      <View role="radiogroup" aria-label={title} style={styles.choices}>
        {labels.map((label, place) => {
          const checked = place === index;
          return (
            <Press
              // biome-ignore lint/suspicious/noArrayIndexKey: a choice is its place; labels may be empty
              key={place}
              role="radio"
              label={label}
              aria-checked={checked}
              onPress={() => onChange(place)}
              style={styles.area}
            >
              <View style={[styles.choice, checked && styles.checked]}>
                <Text size="caption" bold={checked} tone={checked ? "onColor" : "textMain"} numberOfLines={1}>
                  {label}
                </Text>
              </View>
            </Press>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  title: { flexDirection: "row", alignItems: "center", gap: space.s },
  curve: { width: rem(20), height: rem(3), flexDirection: "row" },
  dashed: { gap: space.xs },
  stroke: { flex: 1 },
  choices: { minHeight: TOUCH, flexDirection: "row", flexWrap: "wrap", marginHorizontal: -space.xs },
  area: { width: "33.3%", justifyContent: "center", paddingHorizontal: space.xs },
  choice: {
    height: rem(32),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.s,
    borderWidth: 1,
    borderColor: color.hairline,
  },
  checked: { borderColor: color.greenGround, backgroundColor: color.greenGround },
}));
