import { StyleSheet } from "react-native";
import { collectedAt, downloadAndTell, rem, showActionSheet, space, Utils, windowWidth } from "@/common";
import { Photo, Picture, Press, ShadowBox } from "@/components";
import type { CollectDataRecord } from "@/records";
import { playFilm, posterOf, videoOf } from "../films";
import { MomentLine } from "./MomentLine";

/** One day's film: a tap plays it, a long press offers to keep it. */
export function VideoItem({ film, deviceType }: { film: CollectDataRecord; deviceType: number }) {
  const moment = collectedAt(film);
  const day = moment ? Utils.formatDate(moment).fullDateStr : "--:--";
  const offerDownload = () =>
    showActionSheet([{ title: "下载" }], { title: "取消" }, () => downloadAndTell(videoOf(film)));

  return (
    <ShadowBox style={styles.card}>
      <MomentLine text={day} />
      <Press
        label={`播放 ${day} 的全天时景`}
        accessibilityHint="长按下载"
        activeOpacity={0.8}
        onPress={() => playFilm(film, deviceType)}
        onLongPress={offerDownload}
        style={styles.film}
      >
        <Photo uri={posterOf(film, 3 * windowWidth)} fallback="EmptyImage" radius="s" style={styles.poster} />
        <Picture name="BtnPlay" size={31} style={styles.play} />
      </Press>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.m, gap: space.m },
  film: { alignItems: "center", justifyContent: "center" },
  // Under a long press a browser would offer its own menu for the pictures.
  poster: { width: "100%", height: rem(127), pointerEvents: "none" },
  play: { position: "absolute", pointerEvents: "none" },
});
