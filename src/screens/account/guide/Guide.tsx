import { type PropsWithChildren, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { navHeight, radius, rem, safePaddingBottom, space, themed, touch, useNav } from "@/common";
import { Button, OUT_OF_SIGHT, Pager, Press, ShadowBox, useGlide } from "@/components";
import { GuidePage } from "./GuidePage";

const PAGES = [
  {
    picture: "GuideImgOne",
    title: "版本迭代，全方位升级",
    description: "产品改版升级，我们在聚焦用户需求的基础上新增并优化了产品功能。",
  },
  {
    picture: "GuideImgTwo",
    title: "便捷高效，操作更方便",
    description: "优化了之前的界面布局以及交互操作，符合操作习惯的同时也更加方便。",
  },
  {
    picture: "GuideImgThree",
    title: "体验升级，人性化设计",
    description: "统一整个产品设计的视觉风格，您可以在我们产品使用上获得更好的体验。",
  },
] as const;

export function Guide() {
  const styles = useStyles();
  const { replace } = useNav();
  const [active, setActive] = useState(0);
  const atEnd = active === PAGES.length - 1;

  return (
    <View style={styles.screen}>
      <Pager page={active} onPage={setActive} dots="none" style={styles.pager}>
        {PAGES.map((page, index) => (
          <GuidePage key={page.title} index={index} {...page} />
        ))}
      </Pager>
      <View style={styles.foot}>
        <Rising shown={!atEnd}>
          <View role="tablist" style={styles.dots}>
            {PAGES.map(({ title }, index) => (
              <Press
                key={title}
                role="tab"
                dense
                label={`第${index + 1}页`}
                aria-selected={index === active}
                onPress={() => setActive(index)}
                style={styles.dotArea}
              >
                <View style={[styles.dot, index === active && styles.activeDot]} />
              </Press>
            ))}
          </View>
        </Rising>
        <Rising shown={atEnd}>
          <ShadowBox shadow="glow" style={styles.pill}>
            <Button title="立即体验" onPress={() => replace("SignIn")} style={styles.pill} />
          </ShadowBox>
        </Rising>
      </View>
    </View>
  );
}

/** Fades in while it rises into place; hidden, it takes no presses. */
function Rising({ shown, children }: PropsWithChildren<{ shown: boolean }>) {
  const styles = useStyles();
  const opacity = useGlide(shown ? 1 : 0);
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [30, 0] });
  return (
    <Animated.View
      {...(!shown && OUT_OF_SIGHT)}
      style={[styles.rising, !shown && styles.untouchable, { opacity, transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const useStyles = themed((color, mode) => ({
  screen: { flex: 1, paddingTop: navHeight, paddingBottom: safePaddingBottom, backgroundColor: color.backgroundSub },
  pager: { flex: 1 },
  foot: { height: "18%" },
  rising: { ...StyleSheet.absoluteFill, bottom: 30, alignItems: "center" },
  untouchable: { pointerEvents: "none" },
  dots: { flexDirection: "row" },
  dotArea: { height: touch(48), paddingHorizontal: space.s, justifyContent: "center" },
  dot: {
    width: rem(8),
    height: rem(8),
    borderRadius: radius.full,
    backgroundColor: mode === "dark" ? color.textMain : color.hairline,
  },
  activeDot: { width: rem(24), backgroundColor: color.textMain },
  pill: { width: rem(180), borderRadius: radius.full },
}));
