import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { navHeight, space } from "@/common";
import { Picture, Press } from "@/components";
import { useBackgroundPress } from "./useBackgroundPress";

interface PanoControlPanelProps {
  deviceID: string;
  onGyro: () => void;
  onPlanet: (on: boolean) => void;
}

/** The two modes of the panorama viewer; both start off. */
export function PanoControlPanel({ deviceID, onGyro, onPlanet }: PanoControlPanelProps) {
  return (
    <View style={styles.panel}>
      <Mode deviceID={deviceID} label="陀螺仪" icon="PanoGyro" onChange={onGyro} />
      <Mode deviceID={deviceID} label="小行星视角" icon="PanoPlanet" onChange={onPlanet} />
    </View>
  );
}

interface ModeProps {
  deviceID: string;
  label: string;
  icon: PictureKey;
  onChange: (on: boolean) => void;
}

/** Keyboard and screen reader press the button itself. A finger lands on the strip above it, which tells where. */
function Mode({ deviceID, label, icon, onChange }: ModeProps) {
  const button = useRef<View>(null);
  const [on, setOn] = useState(false);
  const flip = () => {
    setOn(!on);
    onChange(!on);
  };

  useBackgroundPress(deviceID, ({ pageX, pageY }) =>
    button.current?.measure((_x, _y, width, height, left, top) => {
      if (pageX >= left && pageX <= left + width && pageY >= top && pageY <= top + height) flip();
    }),
  );

  return (
    <Press ref={button} role="switch" label={label} aria-checked={on} onPress={flip} style={styles.mode}>
      <View>
        <Picture name={icon} size={40} />
        {!on && <Picture name="IconDisabled" size={12} style={styles.off} />}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  panel: { position: "absolute", top: navHeight + space.xl, right: space.s, gap: space.xl },
  mode: { alignItems: "center", justifyContent: "center" },
  off: { position: "absolute", right: 0, bottom: 0 },
});
