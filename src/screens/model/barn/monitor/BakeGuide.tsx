import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { Picture, PopView, SheetHead, Text, type useDialog } from "@/components";
import { PHASE_LOOKS } from "../progress";

/** A sheet with the three phases of a run and their hours. */
export function BakeGuide(frame: ReturnType<typeof useDialog>["frame"]) {
  return (
    <PopView {...frame} label="烘烤操作指南" light>
      <SheetHead title="烘烤操作指南" onClose={frame.onCloseRequest} />
      <View style={styles.phases}>
        {Object.values(PHASE_LOOKS).map(({ name, picture, ink, minHour, maxHour }) => (
          <View key={name} style={styles.phase}>
            <Picture name={picture} size={48} />
            <Text size="lead" bold style={[styles.name, { color: ink }]}>
              {name}
            </Text>
            <Text tone="textSub">{`第 ${minHour} 至 ${maxHour} 小时`}</Text>
          </View>
        ))}
      </View>
    </PopView>
  );
}

const styles = StyleSheet.create({
  phases: { gap: space.l, padding: space.l, paddingBottom: space.xl },
  phase: { flexDirection: "row", alignItems: "center", gap: space.m },
  name: { flex: 1 },
});
