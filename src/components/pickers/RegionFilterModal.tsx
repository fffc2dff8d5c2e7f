import { useState } from "react";
import { StyleSheet } from "react-native";
import { space, TOUCH } from "@/common/layout";
import { useParams } from "@/common/navigation";
import type { RegionRecord } from "@/records";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useOverlay } from "../overlays/useOverlay";
import { RegionColumns } from "./RegionColumns";
import { regionAnswer } from "./regions";

export function RegionFilterModal() {
  const { callback } = useParams("RegionFilterModal");
  const { frame, leave, answer } = useOverlay();
  const [path, setPath] = useState<RegionRecord[]>([]);

  return (
    <PopView {...frame} label="选择区域">
      <SheetHead onCancel={leave} onConfirm={() => answer(() => callback?.(...regionAnswer(path)))} />
      <RegionColumns path={path} onChange={setPath} style={styles.columns} />
    </PopView>
  );
}

const styles = StyleSheet.create({
  // Half a row more than fits shows that a column scrolls.
  columns: { height: 6.5 * TOUCH + space.s },
});
