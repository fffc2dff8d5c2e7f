import { FlashList, type FlashListProps } from "@shopify/flash-list";
import { type ReactElement, type ReactNode, useCallback, useMemo, useRef } from "react";
import { StyleSheet } from "react-native";
import { safePaddingBottom, space } from "@/common/layout";
import type { PagedRows } from "@/common/loading/usePagedList";
import { LoadState } from "../states/LoadState";
import { ListCell } from "./ListCell";
import { ListFooter } from "./ListFooter";
import { ListLine } from "./ListLine";
import { keepLines, type Line, linesOf } from "./lines";
import { PullBox } from "./PullBox";
import type { ListSection } from "./sections";

export interface PagedListProps<Row> extends Pick<FlashListProps<Row>, "onScroll" | "contentContainerStyle"> {
  list: PagedRows<Row>;
  /**
   * `index` counts within the section. Rows hand their components on, so these must not copy a row into their state.
   * A list of hundreds of rows keeps this function the same (`useCallback`): a new page then renders only its own rows.
   */
  renderItem: (row: Row, index: number) => ReactNode;
  /** Divides all loaded rows into sections with headings, such as `byDay((row) => row.collect_time)`. */
  sections?: (rows: readonly Row[]) => ListSection<Row>[];
  /** How many rows stand side by side, equally wide. */
  columns?: number;
  /** Scrolls with the rows, and also stands while there are none. */
  header?: ReactElement;
  /** What a list without rows shows: a sentence, an `EmptyTip`, or nothing. */
  empty?: string | ReactElement | null;
  /** Stands under the last row of the last page. */
  endText?: string | null;
  /** The rows are cards: they get the page's margins and room between them. */
  cards?: boolean;
  /** Whether pulling down loads the list again. */
  pull?: boolean;
  /** A finger drags the list; it may be told several times. */
  onDrag?: () => void;
}

// A pull that brings new rows must show them, not hold the old first row in place.
const FOLLOW_TOP = { disabled: true };

// The list measures its first rows in rounds of so many, before anything is painted. Of the usual two, a full page needs
// five rounds.
const FIRST_ROWS = { initialDrawBatchSize: 8 };

/** Renders a `usePagedList` in every state, and asks for the next page near its end. */
export function PagedList<Row>({
  list,
  renderItem,
  sections,
  columns = 1,
  header,
  empty,
  endText = "全部加载完毕",
  cards,
  pull = true,
  contentContainerStyle,
  onScroll,
  onDrag,
}: PagedListProps<Row>) {
  const lastLines = useRef<Line<Row>[]>([]);
  const hasRows = list.rows.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: `keyOf` is written in place, and says the same every time
  const lines = useMemo(() => {
    lastLines.current = keepLines(lastLines.current, linesOf(list.rows, { keyOf: list.keyOf, columns, sections }));
    return lastLines.current;
  }, [list.rows, columns, sections]);
  const renderLine = useCallback(
    ({ item }: { item: Line<Row> }) => <ListLine line={item} columns={columns} cards={cards} renderItem={renderItem} />,
    [columns, cards, renderItem],
  );

  return (
    <PullBox refreshing={list.refreshing} onRefresh={pull ? list.refresh : undefined}>
      {(refreshControl) => (
        <FlashList
          data={lines}
          keyExtractor={(line) => line.key}
          getItemType={(line) => line.kind}
          renderItem={renderLine}
          CellRendererComponent={ListCell}
          ListHeaderComponent={header}
          ListEmptyComponent={<LoadState load={{ ...list, data: list.ended ? list.rows : undefined }} empty={empty} />}
          ListFooterComponent={hasRows ? <ListFooter list={list} endText={endText} /> : null}
          onEndReached={hasRows ? list.loadMore : undefined}
          // In screens: rows that come when the end is in sight all have to be rendered at once.
          onEndReachedThreshold={1}
          onScroll={onScroll}
          onScrollBeginDrag={onDrag}
          // A browser tells nothing of a drag.
          onTouchMove={onDrag}
          refreshControl={refreshControl}
          maintainVisibleContentPosition={FOLLOW_TOP}
          overrideProps={FIRST_ROWS}
          // A keyboard must get into a list to scroll it, also where no row can be pressed.
          tabIndex={0}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, contentContainerStyle]}
        />
      )}
    </PullBox>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: safePaddingBottom + space.m },
});
