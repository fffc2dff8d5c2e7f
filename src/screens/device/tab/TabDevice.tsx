import { useState } from "react";
import { navigate } from "@/common";
import { NavButton, Page, PopMenu, SlidingPanes } from "@/components";
import { askForControlGroup } from "./askForControlGroup";
import { DeviceManager } from "./DeviceManager";
import { IntelligenceWindow } from "./intelligence/IntelligenceWindow";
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

  return (
    <Page
      left={null}
      title={<WindowTitles shown={shown} position={position} onPress={slideTo} />}
      right={<NavButton icon="AddBtn" disabled={sliding} {...addButton} />}
    >
      <SlidingPanes shown={shown} position={position}>
        <DeviceManager />
        <IntelligenceWindow />
      </SlidingPanes>
      {menuVisible && <PopMenu label="添加" entries={ADDITIONS} onHide={() => setMenuVisible(false)} />}
    </Page>
  );
}
