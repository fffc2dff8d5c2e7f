import { useEffect, useMemo, useState } from "react";
import { FlatList, StyleSheet, type ViewToken } from "react-native";
import { HOUR, space, useAppEvent, useReturn } from "@/common";
import { Button, PullBox, RowInOrder } from "@/components";
import type { BoardRecord } from "@/records";
import { BoardCard } from "../cards/BoardCard";
import { type Card, cardsOf } from "./charts";

/** The spinner of a pull shows this long; each card has its own for the rest of its wait. */
const PULL_MS = 500;
/** As many cards as fill the screen before it has measured them. */
const FIRST_CARDS = 3;
/** Wide enough never to drop a card, which would forget its data, its page and its chosen series. */
const SCREENS_KEPT = 101;
const VIEWABLE = { itemVisiblePercentThreshold: 1 };

interface CardListProps {
  farmID: string;
  board: BoardRecord;
  onPull: () => void;
  onAddChart: () => void;
}

/** The cards of one board. The first screen is built at once and the rest bit by bit, so a long board opens fast. */
export function CardList({ farmID, board, onPull, onAddChart }: CardListProps) {
  const cards = useMemo(() => cardsOf(board), [board]);
  // Cards share answers under this number, so no two openings of a board may start with the same one.
  const [refreshSN, setRefreshSN] = useState(Date.now);
  const [refreshing, setRefreshing] = useState(false);
  const [inView, setInView] = useState<string[]>();
  const order = useState<readonly number[]>([]);
  // The list insists on one and the same handler for all its life.
  const [onViewChange] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<Card>[] }) =>
        setInView(viewableItems.map(({ key }) => key)),
  );

  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(() => setRefreshing(false), PULL_MS);
    return () => clearTimeout(timer);
  }, [refreshing]);

  const pull = () => {
    setRefreshing(true);
    setRefreshSN(Date.now());
    onPull();
  };

  // Or whoever opens the app in the morning would read the values of the evening.
  const catchUp = () => Date.now() - refreshSN >= HOUR && setRefreshSN(Date.now());
  useReturn(catchUp);
  useAppEvent("connectionRestored", catchUp);

  const renderCard = ({ item: { chart, identity }, index }: { item: Card; index: number }) => {
    const visible = inView ? inView.includes(identity) : index < FIRST_CARDS;
    return (
      <RowInOrder index={index} order={order}>
        <BoardCard chart={chart} farmID={farmID} refreshSN={refreshSN} visible={visible} />
      </RowInOrder>
    );
  };

  return (
    <PullBox refreshing={refreshing} onRefresh={pull}>
      {(refreshControl) => (
        <FlatList
          data={cards}
          keyExtractor={(card) => card.identity}
          renderItem={renderCard}
          ListFooterComponent={
            board.owner === 1 ? (
              <RowInOrder index={cards.length} order={order}>
                <Button title="添加图表" icon="AddBtn" small onPress={onAddChart} style={styles.add} />
              </RowInOrder>
            ) : null
          }
          initialNumToRender={FIRST_CARDS}
          maxToRenderPerBatch={2}
          windowSize={SCREENS_KEPT}
          viewabilityConfig={VIEWABLE}
          onViewableItemsChanged={onViewChange}
          refreshControl={refreshControl}
          contentContainerStyle={styles.content}
        />
      )}
    </PullBox>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: space.s, paddingBottom: space.xl },
  add: { alignSelf: "center", marginTop: space.s },
});
