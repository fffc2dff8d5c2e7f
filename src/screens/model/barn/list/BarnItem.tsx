import { StyleSheet, View } from "react-native";
import { navigate, radius, space } from "@/common";
import { Button, IconButton, KeptPane, Picture, Press, ShadowBox, Text } from "@/components";
import type { BarnRecord } from "@/records";
import { PhaseBar } from "../PhaseBar";
import { PHASE_LOOKS, progressOf } from "../progress";

interface BarnItemProps {
  barn: BarnRecord;
  manageMode: boolean;
  /** "开始烘烤" ignores presses for a moment, on all cards at once. */
  startResting: boolean;
  onBeginBake: () => void;
  onDelete: () => unknown;
}

/** One barn's card. In manage mode a dark layer takes its presses. */
export function BarnItem({ barn, manageMode, startResting, onBeginBake, onDelete }: BarnItemProps) {
  const name = barn.room_name || "烤房";
  const progress = progressOf(barn.start_drying_time, "#BCBCBC", Math.round);
  const enterBarn = () => navigate("BarnMonitor", { baseInfo: barn });
  const editBarn = () => navigate("BarnEditor", { id: barn.room_id });

  return (
    <ShadowBox style={styles.card}>
      <KeptPane shown={!manageMode} style={styles.card}>
        <Press label={name} readsTexts activeOpacity={0.8} onPress={enterBarn} style={styles.face}>
          <Text size="lead" bold numberOfLines={1}>
            {name}
          </Text>
          <Picture name={progress.picture} size={80} style={styles.picture} />
          <PhaseBar progress={progress} />
          {progress.phase && (
            <View>
              <Text size="caption" tone="textSub">
                已持续烘烤
              </Text>
              <View style={styles.state}>
                <Text size="headline" bold style={styles.hours}>{`${progress.hours}h`}</Text>
                <Text size="caption" bold style={{ color: progress.ink }}>
                  {progress.name}
                </Text>
              </View>
            </View>
          )}
        </Press>
        {!progress.phase && (
          <Button
            title="开始烘烤"
            kind="quiet"
            small
            resting={startResting}
            onPress={onBeginBake}
            style={styles.start}
          />
        )}
      </KeptPane>
      {manageMode && (
        <View style={styles.manage}>
          <Text size="lead" bold tone="onColor" numberOfLines={1}>
            {name}
          </Text>
          <View style={styles.actions}>
            <IconButton label={`删除${name}`} icon="BarnDel" size={40} onPress={onDelete} />
            <IconButton label={`编辑${name}`} icon="BarnEdit" size={40} onPress={editBarn} />
          </View>
        </View>
      )}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  face: { flexGrow: 1, gap: space.s, padding: space.m },
  picture: { alignSelf: "center" },
  state: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between" },
  hours: { color: PHASE_LOOKS[1].ink },
  start: { marginHorizontal: space.m, marginBottom: space.s },
  manage: {
    ...StyleSheet.absoluteFill,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: "rgba(0, 0, 0, 0.8)",
  },
  actions: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.xl },
});
