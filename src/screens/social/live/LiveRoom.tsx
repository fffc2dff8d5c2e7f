import { StyleSheet, View } from "react-native";
import { rem, sidePadding, space, useIsCovered, useObservable, useOrientation, useParams } from "@/common";
import { FixedTheme, IconButton, Picture } from "@/components";
import { Barrage } from "@/components/conversation";
import { KeyboardAvoidingView } from "@/platform/keyboard";
import { LivePlayer } from "@/platform/video/LivePlayer";
import { useDanmu } from "../useDanmu";
import { BottomBar } from "./BottomBar";
import { RoomHistoryPanel } from "./RoomHistoryPanel";
import { TopBar } from "./TopBar";
import { useLiveRoom } from "./useLiveRoom";

/** A device's live stream in landscape, under the comments of all who watch it. */
export function LiveRoom() {
  const { roomInfo } = useParams("LiveRoom");
  const danmu = useDanmu();
  const { connection, clock, video, switchCamera, sendDanmu } = useLiveRoom(roomInfo, danmu.show);
  const { stream, player } = video;
  const playing = useObservable(clock.playing);
  const covered = useIsCovered();
  useOrientation("landscape");

  return (
    <FixedTheme mode="dark">
      <View style={styles.screen}>
        {stream.address ? (
          <LivePlayer key={stream.attempt} address={stream.address} muted={covered} {...player} />
        ) : null}
        {!playing && <Picture name="Poster" contentFit="cover" style={StyleSheet.absoluteFill} />}
        <Picture name="LiveRoomTopMask" contentFit="fill" style={styles.topShade} />
        <Picture name="LiveRoomBottomMask" contentFit="fill" style={styles.bottomShade} />

        <KeyboardAvoidingView behavior="padding" style={styles.fill}>
          <View style={styles.cover}>
            <TopBar connection={connection} clock={clock} />
            <View style={styles.band}>
              <Barrage ref={danmu.barrage} />
              <RoomHistoryPanel connection={connection} />
              {/* Before the first picture the device may still be waking up. */}
              {playing && video.isStopped && (
                <IconButton label="继续播放" icon="BtnPlay" size={40} onPress={video.goOn} style={styles.play} />
              )}
            </View>
            <BottomBar connection={connection} danmu={danmu} onSend={sendDanmu} onSwitchCamera={switchCamera} />
          </View>
        </KeyboardAvoidingView>
      </View>
    </FixedTheme>
  );
}

const shade = { position: "absolute", left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "black" },
  topShade: { ...shade, top: 0, height: rem(88) },
  bottomShade: { ...shade, bottom: 0, height: rem(90) },
  fill: { flex: 1 },
  cover: { flex: 1, paddingHorizontal: sidePadding, paddingTop: space.xl, paddingBottom: space.l },
  band: { flex: 1, marginTop: space.l, overflow: "hidden", zIndex: 1 },
  play: { margin: "auto" },
});
