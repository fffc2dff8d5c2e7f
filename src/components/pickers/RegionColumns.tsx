import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { space } from "@/common/layout";
import type { RegionRecord } from "@/records";
import { RegionList } from "./RegionList";

const LEVELS = ["省份", "城市", "区县"];

interface RegionColumnsProps {
  /** From the province down; it ends at the first column that stands on "全部". */
  path: RegionRecord[];
  /** `depth` is the column that was pressed, from 0. */
  onChange: (path: RegionRecord[], depth: number) => void;
  /** Gives the height. */
  style: StyleProp<ViewStyle>;
}

/** Provinces, cities and districts side by side; each choice fills the next column. */
export function RegionColumns({ path, onChange, style }: RegionColumnsProps) {
  return (
    <View style={[styles.columns, style]}>
      {LEVELS.map((label, depth) => (
        <View key={label} style={styles.column}>
          {depth <= path.length && (
            <RegionList
              label={label}
              level={depth + 1}
              parent={path[depth - 1]}
              chosen={path[depth]}
              onChoose={(region) => onChange(path.slice(0, depth).concat(region ?? []), depth)}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row", paddingHorizontal: space.s, paddingTop: space.s },
  column: { flex: 1 },
});
