import { memo, type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface RowSlotProps<Row> {
  rowKey: string;
  row: Row;
  index: number;
  renderItem: (row: Row, index: number) => ReactNode;
  style: StyleProp<ViewStyle>;
}

/**
 * The place of one row. While a list scrolls its places pass from row to row with their components, which is far
 * cheaper than new ones. But a row that the user has touched may be swiped open, half switched or waiting for the
 * server: its components are thrown away instead, so that nothing of this can reach another row.
 */
export function RowSlot<Row>({ rowKey, row, index, renderItem, style }: RowSlotProps<Row>) {
  const [generation, setGeneration] = useState(0);
  const [touchedRow, setTouchedRow] = useState<string>();
  if (touchedRow !== undefined && touchedRow !== rowKey) {
    setGeneration(generation + 1);
    setTouchedRow(undefined);
  }

  const noteTouch = () => {
    setTouchedRow(rowKey);
    return false;
  };
  // Finger or mouse, the keyboard, and Android's screen reader, which clicks without touching.
  const listeners = { onStartShouldSetResponderCapture: noteTouch, onFocus: noteTouch, onClick: noteTouch };

  return (
    <View key={generation} style={style} {...listeners}>
      <Content row={row} index={index} renderItem={renderItem} />
    </View>
  );
}

function RenderedRow<Row>({ row, index, renderItem }: Pick<RowSlotProps<Row>, "row" | "index" | "renderItem">) {
  return renderItem(row, index);
}

// Neither a touch nor a new page renders a row again.
const Content = memo(RenderedRow) as typeof RenderedRow;
