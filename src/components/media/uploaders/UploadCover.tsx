import { StyleSheet, View } from "react-native";
import { palettes } from "@/common/theme";
import { Text } from "../../base/Text";
import { Spinner } from "../../states/Spinner";

interface UploadCoverProps {
  running: boolean;
  failed?: boolean;
  /** From 0 to 100. */
  progress?: number;
}

/** Lies over a thumbnail, and retreats from it as its file is uploaded. */
export function UploadCover({ running, failed, progress = 100 }: UploadCoverProps) {
  return (
    <View style={styles.cover}>
      <View style={[styles.mask, { height: `${failed ? 100 : Math.max(0, 100 - progress)}%` }]} />
      {running && <Spinner aria-hidden color={palettes.dark.onColor} />}
      {failed && (
        <Text size="caption" tone="onColor">
          上传失败
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  mask: { position: "absolute", top: 0, left: 0, right: 0, backgroundColor: "rgba(0, 0, 0, 0.54)" },
});
