import { Animated, View } from "react-native";
import type { PictureKey } from "@/assets";
import { radius, rem, space, themed, touch } from "@/common";
import { between, Picture, Press, Text, useCycle } from "@/components";

const WINDOW = rem(170);
const LINE = 2;
const SWEEP_MS = 2000;

interface ViewfinderProps {
  /** The camera runs, and so does the line. */
  scanning: boolean;
  hint?: string;
  torch: boolean;
  onAlbumPress: () => unknown;
  onTorchPress: () => unknown;
}

/** What lies over the camera: a shade with a window for the code, and the buttons under it. */
export function Viewfinder({ scanning, hint, torch, onAlbumPress, onTorchPress }: ViewfinderProps) {
  const styles = useStyles();
  const translateY = between(useCycle(SWEEP_MS, scanning), 0, WINDOW - LINE);
  return (
    <>
      <View style={[styles.shade, styles.above]}>
        {!!hint && (
          <Text tone="onColor" center>
            {hint}
          </Text>
        )}
      </View>
      <View style={styles.middle}>
        <View style={styles.shade} />
        <View>
          <Picture name="QRScanBox" size={170} />
          {scanning && <Animated.View style={[styles.line, { transform: [{ translateY }] }]} />}
        </View>
        <View style={styles.shade} />
      </View>
      <View style={[styles.shade, styles.below]}>
        <RoundButton title="从相册选择" icon="IconCameraRoll" onPress={onAlbumPress} />
        <RoundButton title="手电筒" icon="IconFlashlight" lit={torch} onPress={onTorchPress} />
      </View>
    </>
  );
}

interface RoundButtonProps {
  title: string;
  icon: PictureKey;
  /** Makes it a switch. */
  lit?: boolean;
  onPress: () => unknown;
}

function RoundButton({ title, icon, lit, onPress }: RoundButtonProps) {
  const styles = useStyles();
  const role = lit === undefined ? "button" : "switch";
  return (
    <Press label={title} role={role} aria-checked={lit} once onPress={() => onPress()} style={styles.button}>
      <View style={[styles.disc, lit && styles.lit]}>
        <Picture name={icon} size={26} />
      </View>
      <Text tone="onColor">{title}</Text>
    </Press>
  );
}

const useStyles = themed((color) => ({
  shade: { flex: 1, backgroundColor: color.mask },
  above: { justifyContent: "flex-end", padding: space.xl },
  middle: { flexDirection: "row" },
  line: { position: "absolute", left: space.s, right: space.s, height: LINE, backgroundColor: color.themeColor },
  below: {
    flex: 1.25,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "flex-start",
    gap: space.xl,
    paddingTop: space.xxl * 2,
  },
  button: { minWidth: rem(96), alignItems: "center", gap: space.s },
  disc: {
    width: touch(56),
    height: touch(56),
    borderRadius: radius.full,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255, 255, 255, 0.18)",
  },
  lit: { backgroundColor: color.themeColor },
}));
