import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { space, TOUCH } from "@/common/layout";
import { useParams } from "@/common/navigation";
import type { RegionRecord } from "@/records";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useOverlay } from "../overlays/useOverlay";
import { RegionList } from "./RegionList";
import { regionAnswer } from "./regions";

const LEVELS = ["省份", "城市", "区县"];

export function RegionFilterModal() {
  const { callback } = useParams("RegionFilterModal");
  const { frame, leave, answer } = useOverlay();
  // From the province down; it ends at the first column that stands on "全部".
  const [path, setPath] = useState<RegionRecord[]>([]);

  const choose = (depth: number, region?: RegionRecord) => setPath(path.slice(0, depth).concat(region ?? []));

  return (
    <PopView {...frame} label="选择区域">
      <SheetHead onCancel={leave} onConfirm={() => answer(() => callback?.(...regionAnswer(path)))} />
      <View style={styles.columns}>
        {LEVELS.map((label, depth) => (
          <View key={label} style={styles.column}>
            {depth <= path.length && (
              <RegionList
                label={label}
                level={depth + 1}
                parent={path[depth - 1]}
                chosen={path[depth]}
                onChoose={(region) => choose(depth, region)}
              />
            )}
          </View>
        ))}
      </View>
    </PopView>
  );
}

const styles = StyleSheet.create({
  // Half a row more than fits shows that a column scrolls.
  columns: { height: 6.5 * TOUCH + space.s, flexDirection: "row", paddingHorizontal: space.s, paddingTop: space.s },
  column: { flex: 1 },
});
