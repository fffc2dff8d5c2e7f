import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { rem, space, windowWidth } from "@/common";
import { AsyncComponent, Button, Picture, Text } from "@/components";

/** Between the edge of a card and what it shows. */
export const CARD_PADDING = space.l;
/** The room within a card's margins and padding. */
export const CHART_WIDTH = windowWidth - 2 * rem(16) - 2 * CARD_PADDING;

interface CardBodyProps {
  loading: boolean;
  isEmpty: boolean;
  /** In points, while there is nothing to show: the height of the content to come, so that the board does not jump. */
  emptyHeight: number;
  /** Given after a failed load. */
  onRetry?: () => unknown;
  children?: ReactNode;
}

/** A card's content, covered while it loads and when there is none. */
export function CardBody({ onRetry, ...body }: CardBodyProps) {
  return <AsyncComponent {...body} emptyTip={<ChartNoDataTip onRetry={onRetry} />} />;
}

function ChartNoDataTip({ onRetry }: Pick<CardBodyProps, "onRetry">) {
  return (
    <View style={styles.tip}>
      <Picture name="ChartNoData" size={80} />
      <Text size="caption" tone="textSub">
        图表暂时无数据显示
      </Text>
      {onRetry && <Button title="重试" kind="plain" small onPress={() => onRetry()} />}
    </View>
  );
}

const styles = StyleSheet.create({ tip: { alignItems: "center", gap: space.xs } });
