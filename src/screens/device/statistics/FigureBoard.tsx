import { Fragment } from "react";
import { View } from "react-native";
import { pixel, rem, space, themed } from "@/common";
import { ShadowBox, Text } from "@/components";

export interface BoardFigure {
  value: string;
  unit: string;
  caption: string;
}

/** Beyond this many letters, three figures no longer fit beside each other in large type. */
const LONG = 7;

/** Figures side by side on one card, each above its caption. */
export function FigureBoard({ figures }: { figures: readonly BoardFigure[] }) {
  const styles = useStyles();
  const crowded = figures.some(({ value, unit }) => value.length + unit.length / 2 > (3 * LONG) / figures.length);
  return (
    <ShadowBox style={styles.board}>
      {figures.map(({ value, unit, caption }, index) => (
        <Fragment key={caption}>
          {index > 0 && <View style={styles.line} />}
          <View accessible style={styles.figure}>
            <Text size={crowded ? "title" : "headline"} bold center style={styles.value}>
              {value}
              <Text size="caption" bold>
                {unit}
              </Text>
            </Text>
            <Text size="caption" tone="textSub" center>
              {caption}
            </Text>
          </View>
        </Fragment>
      ))}
    </ShadowBox>
  );
}

const useStyles = themed((color) => ({
  board: { flexDirection: "row", paddingVertical: space.l },
  line: { width: pixel, marginVertical: space.xs, backgroundColor: color.hairline },
  figure: { flex: 1, gap: space.xs, paddingHorizontal: space.xxs, justifyContent: "space-between" },
  value: { minHeight: rem(34), lineHeight: rem(30) },
}));
