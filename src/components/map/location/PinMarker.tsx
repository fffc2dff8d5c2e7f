import { StyleSheet, View } from "react-native";
import { MapMarkerIcons } from "@/assets";
import type { ScreenPoint } from "@/platform/map/types";
import { Picture } from "../../base/Picture";
import type { MarkerKey } from "../markers";

const SIZE = 36;
const RING = 56;

/** The marker that is being placed, `offset` away from the middle of the map. It lets every touch through. */
export function PinMarker({ icon, offset: [x, y] }: { icon: MarkerKey; offset: ScreenPoint }) {
  return (
    <View style={styles.overlay}>
      <View style={[styles.ring, { transform: [{ translateX: x }, { translateY: y }] }]}>
        <Picture source={MapMarkerIcons[icon]} label="定位图钉" style={styles.pin} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  // Tells the pin from the markers that move with the map.
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255,255,255,0.35)",
  },
  pin: { width: SIZE, height: SIZE },
});
