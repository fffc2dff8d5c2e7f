import { View } from "react-native";
import { space, themed } from "@/common";
import { SegmentedControl, ShadowBox } from "@/components";

const TITLES = ["联动", "控制组"];
const ICONS = ["LinkageBtnIcon", "ControlGroupBtnIcon"] as const;

/** Chooses between the two lists. It has a ground of its own, since the rows scroll away under it. */
export function ButtonGroup({ index, onChange }: { index: number; onChange: (index: number) => void }) {
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      <ShadowBox style={styles.card}>
        <SegmentedControl values={TITLES} icons={ICONS} index={index} onChange={onChange} />
      </ShadowBox>
    </View>
  );
}

const useStyles = themed((color) => ({
  ground: { paddingHorizontal: space.l, paddingVertical: space.s, backgroundColor: color.backgroundMain },
  card: { overflow: "hidden" },
}));
