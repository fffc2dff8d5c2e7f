import { type VideoPlayer, VideoView } from "expo-video";
import { StyleSheet } from "react-native";

/** Where a phone's player draws. Android's usual surface would ignore the transitions between screens. */
export function PhoneScreen({ player }: { player: VideoPlayer }) {
  return (
    <VideoView
      player={player}
      nativeControls={false}
      allowsVideoFrameAnalysis={false}
      contentFit="contain"
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}
