import { View, type ViewProps } from "react-native";
import { useLatest } from "@/common/useLatest";

/**
 * The box of one row. A browser reports its size a moment late, to the handler it had before. If the list has lost rows
 * meanwhile, that handler names a place beyond the end, and the list library throws.
 */
export function ListCell({ onLayout, index: _, ...box }: ViewProps & { index: number }) {
  const latest = useLatest(onLayout);
  return <View {...box} onLayout={(event) => latest.current?.(event)} />;
}
