import { StyleSheet, View } from "react-native";
import { space, usePressGuard, windowWidth } from "@/common";
import { IconButton } from "@/components";
import { DanmuSwitch } from "../DanmuSwitch";
import { DanmuInputer } from "./DanmuInputer";
import type { RoomConnection } from "./RoomConnection";
import { WatcherStrip } from "./WatcherStrip";

interface BottomBarProps {
  connection: RoomConnection;
  danmu: { on: boolean; toggle: () => void };
  onSend: (text: string) => unknown;
  onSwitchCamera: () => void;
}

export function BottomBar({ connection, danmu, onSend, onSwitchCamera }: BottomBarProps) {
  // One guard for both buttons.
  const [press, resting] = usePressGuard((action: () => void) => action());
  return (
    <View style={styles.bar}>
      <WatcherStrip connection={connection} />
      <View style={styles.controls}>
        <DanmuInputer disabled={!danmu.on} onSend={onSend} />
        <DanmuSwitch on={danmu.on} resting={resting} onPress={() => press(danmu.toggle)} />
        <IconButton
          label="切换摄像头"
          icon="SwitchCamera"
          size={24}
          resting={resting}
          onPress={() => press(onSwitchCamera)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A screen that has not turned, as in a browser, has the controls on a line of their own.
  bar: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  controls: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: windowWidth,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: space.m,
    paddingRight: space.xs,
  },
});
