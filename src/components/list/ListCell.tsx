import { type RefObject, useEffect } from "react";
import { View, type ViewProps } from "react-native";
import { useLatest } from "@/common/useLatest";
import { placeInDocument } from "@/platform/readingOrder";

interface ListCellProps extends ViewProps {
  ref: RefObject<View | null>;
  index: number;
}

/** The box of one row in a list that hands its boxes on, such as the `CellRendererComponent` of a `FlashList`. */
export function ListCell({ ref, index, onLayout, ...box }: ListCellProps) {
  // A browser reports a box's size a moment late, to the handler it had before. If the list has lost rows meanwhile,
  // that handler names a place beyond the end, and the list library throws.
  const latest = useLatest(onLayout);
  useEffect(() => placeInDocument(ref.current, index), [ref, index]);
  return <View ref={ref} {...box} onLayout={(event) => latest.current?.(event)} />;
}
