import { Animated, StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space } from "@/common";
import { Picture, Text, usePagerPosition } from "@/components";

interface GuidePageProps {
  index: number;
  picture: PictureKey;
  title: string;
  description: string;
}

/** One page of the guide. While it is turned, its words run ahead of it and its picture grows or shrinks. */
export function GuidePage({ index, picture, title, description }: GuidePageProps) {
  const position = usePagerPosition();
  const around = (...outputRange: [coming: number, shown: number, gone: number]) =>
    position.interpolate({ inputRange: [index - 1, index, index + 1], outputRange, extrapolate: "clamp" });
  const presence = around(0, 1, 0);

  return (
    <View style={styles.page}>
      <Animated.View style={{ transform: [{ translateX: around(200, 0, -200) }] }}>
        <Text role="heading" size="headline" bold center>
          {title}
        </Text>
      </Animated.View>
      <Animated.View style={{ transform: [{ translateX: around(400, 0, -400) }] }}>
        <Text size="lead" tone="textSub" center style={styles.description}>
          {description}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.picture, { opacity: presence, transform: [{ scale: presence }] }]}>
        <Picture name={picture} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.l, overflow: "hidden" },
  description: { width: rem(280), lineHeight: rem(26) },
  picture: { width: rem(300), height: rem(300), flexShrink: 1, marginTop: space.xxl },
});
