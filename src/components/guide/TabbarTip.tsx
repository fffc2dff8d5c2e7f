import { useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { radius, rem, safePaddingBottom, space, windowWidth } from "@/common/layout";
import { NavigationServices } from "@/common/navigation";
import { themed } from "@/common/theme";
import { store, updateCommon, useAppSelector } from "@/store";
import { Text } from "../base/Text";
import { useReveal } from "../overlays/useReveal";
import { ShadowBox } from "../surfaces/ShadowBox";

const WORDS = "去首页创建属于你自己的农场吧 !";
const SHOWN_MS = 2000;

/** Points a user without a farm to the first tab, once, after the guide tips. */
export function TabbarTip() {
  const due = useAppSelector(
    ({ common }) =>
      common.hasSignedIn &&
      common.initTabKey === "Discovery" &&
      common.modalTipShowedStatus.tip2Showed &&
      !common.tabHomeTipShowed,
  );
  return due ? <Bubble /> : null;
}

function Bubble() {
  const styles = useStyles();
  const [visible, setVisible] = useState(true);
  const { progress } = useReveal(visible, (shown) => shown || store.dispatch(updateCommon({ tabHomeTipShowed: true })));

  useEffect(() => {
    const timer = setTimeout(() => setVisible(false), SHOWN_MS);
    // It stands above everything, so it must not stay over the next screen or the home tab's guide tip.
    const unlisten = NavigationServices.navigationRef.addListener("state", () => {
      if (NavigationServices.getCurrentRouteName() !== "Discovery") setVisible(false);
    });
    return () => {
      clearTimeout(timer);
      unlisten();
    };
  }, []);

  return (
    <Animated.View style={[styles.place, { opacity: progress }]}>
      <View style={styles.pointer} />
      <ShadowBox shadow="glow" label={WORDS} style={styles.bubble} onPress={() => setVisible(false)}>
        <Text tone="onColor" bold>
          {WORDS}
        </Text>
      </ShadowBox>
    </Animated.View>
  );
}

/** From the bubble's left edge to the tip of its pointer, which stands over the middle of the first of four tabs. */
const POINTER_AT = 30;

const useStyles = themed((color) => ({
  place: { position: "absolute", left: windowWidth / 8 - POINTER_AT, bottom: rem(54) + safePaddingBottom },
  bubble: {
    height: rem(36),
    paddingHorizontal: space.l,
    justifyContent: "center",
    borderRadius: radius.full,
    backgroundColor: color.greenGround,
  },
  pointer: {
    position: "absolute",
    left: POINTER_AT - 6,
    bottom: -5,
    width: 12,
    height: 12,
    transform: [{ rotate: "45deg" }],
    backgroundColor: color.greenGround,
  },
}));
