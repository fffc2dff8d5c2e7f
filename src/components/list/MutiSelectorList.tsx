import type { ReactNode } from "react";
import { FlatList, type FlatListProps, StyleSheet, View } from "react-native";
import { space } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { toggled } from "./toggled";

interface MutiSelectorListProps<Item, Id> extends Omit<FlatListProps<Item>, "renderItem" | "keyExtractor"> {
  getID: (item: Item) => Id;
  /** What a screen reader calls the item. */
  getLabel: (item: Item) => string;
  /** The tick is laid over the right end: leave 44 points free there. */
  renderItem: (item: Item, index: number) => ReactNode;
  /** In the order in which they were chosen. */
  selected: readonly Id[];
  /** No limit unless given. */
  maxSelectSize?: number;
  onChange: (selected: Id[]) => void;
}

/** A list whose items are ticked by tapping them. */
export function MutiSelectorList<Item, Id extends string | number>(props: MutiSelectorListProps<Item, Id>) {
  const { getID, getLabel, renderItem, selected, maxSelectSize, onChange, ...list } = props;
  return (
    <FlatList
      {...list}
      extraData={selected}
      keyExtractor={(item) => String(getID(item))}
      renderItem={({ item, index }) => {
        const id = getID(item);
        const ticked = selected.includes(id);
        return (
          <Press
            role="checkbox"
            aria-checked={ticked}
            label={getLabel(item)}
            activeOpacity={0.8}
            onPress={() => onChange(toggled(selected, id, maxSelectSize))}
          >
            {renderItem(item, index)}
            <View style={styles.tick}>{ticked && <Picture name="SingleElection" size={20} tint="textActive" />}</View>
          </Press>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  tick: { position: "absolute", top: 0, bottom: 0, right: space.l, justifyContent: "center" },
});
