import { View } from "react-native";
import { space, themed } from "@/common";
import { Picture, Press, ShadowBox, Text } from "@/components";

const BUTTONS = [
  { title: "联动", icon: "LinkageBtnIcon" },
  { title: "控制组", icon: "ControlGroupBtnIcon" },
] as const;

/** Chooses between the two lists. It has a ground of its own, since the rows scroll away under it. */
export function ButtonGroup({ index, onChange }: { index: number; onChange: (index: number) => void }) {
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      <ShadowBox style={styles.card}>
        <View role="tablist" style={styles.buttons}>
          {BUTTONS.map(({ title, icon }, place) => {
            const current = place === index;
            const tone = current ? "onColor" : "textActive";
            return (
              <Press
                key={title}
                role="tab"
                label={title}
                aria-selected={current}
                activeOpacity={0.9}
                onPress={() => onChange(place)}
                style={[styles.button, current && styles.current]}
              >
                <Picture name={icon} size={20} tint={tone} />
                <Text size="lead" bold tone={tone}>
                  {title}
                </Text>
              </Press>
            );
          })}
        </View>
      </ShadowBox>
    </View>
  );
}

const useStyles = themed((color) => ({
  ground: { paddingHorizontal: space.l, paddingVertical: space.s, backgroundColor: color.backgroundMain },
  card: { overflow: "hidden" },
  buttons: { flexDirection: "row" },
  button: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
  current: { backgroundColor: color.greenGround },
}));
