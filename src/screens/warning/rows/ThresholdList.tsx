import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { Block, BlockLink, Press, ShadowBox, Text } from "@/components";

const READER_ACTIONS = [{ name: "longpress", label: "删除" }];

interface ThresholdListProps<Threshold> {
  list: readonly Threshold[];
  /** The cards stand two to a row. */
  paired?: boolean;
  labelOf: (threshold: Threshold) => string;
  renderCard: (threshold: Threshold) => ReactNode;
  onAdd: () => unknown;
  onPress: (threshold: Threshold, index: number) => unknown;
  onLongPress: (index: number) => unknown;
}

/** A rule's thresholds as cards: a tap changes one, a long press asks to remove it. */
export function ThresholdList<Threshold>(props: ThresholdListProps<Threshold>) {
  const { list, paired, labelOf, renderCard, onAdd, onPress, onLongPress } = props;
  return (
    <Block title="阈值设定" bare subTitle={<BlockLink title="添加阈值" icon="BtnAddSquare" onPress={onAdd} />}>
      {list.length === 0 && (
        <ShadowBox style={styles.none}>
          <Text size="lead" tone="textSub">
            无
          </Text>
        </ShadowBox>
      )}
      <View style={[styles.cards, paired && styles.pairs]}>
        {list.map((threshold, index) => (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: thresholds have no ids, and their cards no state
            key={index}
            label={labelOf(threshold)}
            readsTexts
            activeOpacity={0.8}
            onPress={() => onPress(threshold, index)}
            onLongPress={() => onLongPress(index)}
            accessibilityActions={READER_ACTIONS}
            onAccessibilityAction={() => onLongPress(index)}
            style={paired && styles.half}
          >
            {renderCard(threshold)}
          </Press>
        ))}
      </View>
    </Block>
  );
}

const styles = StyleSheet.create({
  none: { paddingHorizontal: space.l, paddingVertical: space.m },
  cards: { rowGap: space.m },
  pairs: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  half: { width: "48%" },
});
