import { useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { CLIPPED, navigate, windowWidth } from "@/common";
import { KeptPane, NavButton, Page, PopMenu } from "@/components";
import { UnfinishedPane } from "../UnfinishedPane";
import { askForControlGroup } from "./askForControlGroup";
import { DeviceManager } from "./DeviceManager";
import { useWindowSlide } from "./useWindowSlide";
import { WindowTitles } from "./WindowTitles";

/** What can be added to the intelligence window. */
const ADDITIONS = [
  { title: "创建联动", icon: "LinkageBtnIcon", onPress: () => navigate("LinkageProfile", { mode: "add" }) },
  { title: "创建控制组", icon: "ControlGroupBtnIcon", onPress: askForControlGroup },
] as const;

export function TabDevice() {
  const { shown, sliding, position, slideTo } = useWindowSlide();
  const [menuVisible, setMenuVisible] = useState(false);

  const addButton =
    shown === 0
      ? { label: "添加设备", onPress: () => navigate("QRCodeScanner") }
      : { label: "添加联动或控制组", onPress: () => setMenuVisible(true) };
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, -windowWidth] });

  return (
    <Page
      left={null}
      title={<WindowTitles shown={shown} position={position} onPress={slideTo} />}
      right={<NavButton icon="AddBtn" disabled={sliding} {...addButton} />}
    >
      <View style={styles.frame}>
        <Animated.View style={[styles.windows, { transform: [{ translateX }] }]}>
          <KeptPane shown={shown === 0} style={styles.frame}>
            <DeviceManager />
          </KeptPane>
          <KeptPane shown={shown === 1} style={styles.frame}>
            <UnfinishedPane name="联动和控制组" />
          </KeptPane>
        </Animated.View>
      </View>
      {menuVisible && <PopMenu label="添加" entries={ADDITIONS} onHide={() => setMenuVisible(false)} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  frame: { ...CLIPPED, flex: 1 },
  windows: { flex: 1, width: 2 * windowWidth, flexDirection: "row" },
});
