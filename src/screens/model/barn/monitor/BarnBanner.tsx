import { StyleSheet, View } from "react-native";
import { palettes, radius, space } from "@/common";
import { Picture, Press, Text, useDialog } from "@/components";
import type { BarnRecord } from "@/records";
import { PhaseBar } from "../PhaseBar";
import { progressOf } from "../progress";
import { minuteText } from "../texts";
import { BakeGuide } from "./BakeGuide";

/** The state of a barn's run: its start, its hours and its phase. */
export function BarnBanner({ barn }: { barn: BarnRecord }) {
  const guide = useDialog();
  const isBaking = barn.status === 1;
  const progress = progressOf(barn.start_drying_time, "#666666", Math.trunc);
  const ink = { color: progress.ink };

  return (
    <View style={styles.banner}>
      {isBaking && <Text size="caption" tone="textSub">{`开始烘烤：${minuteText(barn.start_drying_time)}`}</Text>}
      <View style={styles.run}>
        <View style={styles.figures}>
          <Text>已持续烘烤</Text>
          <Text size="figure" bold style={ink}>{`${isBaking ? progress.hours : 0}h`}</Text>
        </View>
        <Picture name={progress.picture} size={72} />
      </View>
      <PhaseBar progress={progress} />
      {isBaking ? (
        <Text size="lead" bold style={[styles.phase, ink]}>
          {progress.name}
        </Text>
      ) : (
        <Press label="烘烤操作指南" onPress={() => guide.show()} style={styles.link}>
          <Text tone="textActive">烘烤操作指南</Text>
          <Picture name="Help" size={16} tint="textActive" />
        </Press>
      )}
      <BakeGuide {...guide.frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: space.l,
    paddingTop: space.m,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: palettes.light.card,
  },
  run: { flexDirection: "row", alignItems: "center" },
  figures: { flex: 1, paddingTop: space.xs },
  phase: { paddingVertical: space.m },
  link: { alignSelf: "flex-start", flexDirection: "row", alignItems: "center", gap: space.xs },
});
