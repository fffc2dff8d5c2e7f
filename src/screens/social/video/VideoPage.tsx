import { StyleSheet, View } from "react-native";
import { Constants, navigate, Utils, useIsLandscape, useOrientation, useParams } from "@/common";
import { FixedTheme, Nav, NavButton, Text } from "@/components";
import { OptionMenu } from "./OptionMenu";
import { Player } from "./Player";

/** Plays one recorded video, and for the recording of a live also the comments that were sent during it. */
export function VideoPage() {
  const { data } = useParams("VideoPage");
  const { videoPath, poster } = data;
  const address = Utils.transformToSafeURL(videoPath);
  const landscape = useIsLandscape();
  useOrientation("any");

  const panorama = Number(data.device_type) === Constants.RX1 && (
    <NavButton label="全景模式" tone="onVideo" onPress={() => navigate("PanoramaVideoPage", { src: videoPath })} />
  );

  return (
    <FixedTheme mode="dark">
      <View style={styles.screen}>
        {!landscape && <Nav look="plain" title="录像视频" right={panorama} />}
        {videoPath && address ? (
          <>
            <Player address={address} video={data} landscape={landscape} />
            {!landscape && <OptionMenu videoPath={videoPath} poster={poster} />}
          </>
        ) : (
          <Text size="lead" tone="onColor" center style={styles.none}>
            暂无视频
          </Text>
        )}
      </View>
    </FixedTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "black" },
  none: { marginVertical: "auto" },
});
