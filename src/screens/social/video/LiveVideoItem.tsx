import { StyleSheet, View } from "react-native";
import { rem, space, Utils } from "@/common";
import { Photo, Picture, Press, Text } from "@/components";
import type { LiveVideoRecord } from "@/records";

const SNAPSHOT = "?x-oss-process=video/snapshot,t_1000,m_fast,w_300";

interface LiveVideoItemProps {
  recording: LiveVideoRecord;
  /** Absent unless recordings are being chosen. */
  ticked?: boolean;
  onPress: () => void;
}

export function LiveVideoItem({ recording: { video_path, collect_time }, ticked, onPress }: LiveVideoItemProps) {
  const { fullDateStr = "时间未知", timeStr = "" } = collect_time
    ? Utils.formatDate(new Date(collect_time * 1000), "-")
    : {};
  const choosing = ticked !== undefined;

  return (
    <Press
      label="录像"
      readsTexts
      role={choosing ? "checkbox" : "button"}
      aria-checked={ticked}
      onPress={onPress}
      style={styles.tile}
    >
      <View style={styles.poster}>
        <Photo uri={video_path && video_path + SNAPSHOT} radius="s" style={StyleSheet.absoluteFill} />
        <Picture name="BtnPlay2" size={32} />
        {choosing && <Picture name={ticked ? "BtnSel2" : "BtnNotSel2"} size={22} style={styles.mark} />}
      </View>
      <View style={styles.line}>
        <Picture name="IconTimeGray" size={14} tint="textSub" />
        <Text size="caption" tone="textSub" style={styles.date}>
          {fullDateStr}
        </Text>
        <Text size="caption" tone="textSub">
          {timeStr}
        </Text>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: { gap: space.xs },
  poster: { height: rem(100), alignItems: "center", justifyContent: "center" },
  mark: { position: "absolute", top: space.s, right: space.s },
  line: { flexDirection: "row", alignItems: "center", gap: space.xs },
  date: { flex: 1 },
});
