import { type ReactNode, useState } from "react";
import { Animated, Platform, StyleSheet, View } from "react-native";
import { radius, safePaddingBottom, space, themed, useColors } from "@/common";
import { GradientBGView, Nav, type NavProps, SheetGrip, ThemeBackgroundContainer } from "@/components";

interface DetailFrameProps extends Pick<NavProps, "title" | "right"> {
  banner: ReactNode;
  children: ReactNode;
}

/** A banner under a clear navigation bar, and a sheet that is pushed up over it. */
export function DetailFrame({ banner, children, ...nav }: DetailFrameProps) {
  const styles = useStyles();
  const { backgroundMain, themeTint } = useColors();
  const [{ scrolled, onScroll }] = useState(() => {
    const y = new Animated.Value(0);
    const useNativeDriver = Platform.OS !== "web";
    return { scrolled: y, onScroll: Animated.event([{ nativeEvent: { contentOffset: { y } } }], { useNativeDriver }) };
  });

  return (
    <ThemeBackgroundContainer>
      <GradientBGView colors={[backgroundMain, themeTint]} direction="down" style={styles.ground} />
      <Nav look="plain" {...nav} />
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        stickyHeaderIndices={[1]}
        style={styles.scroller}
        contentContainerStyle={styles.content}
      >
        {/* Inside the scroller, so that its rows take their own taps; moved against the scrolling, so that it rests. */}
        <Animated.View style={{ transform: [{ translateY: scrolled }] }}>{banner}</Animated.View>
        <SheetGrip />
        <View style={styles.sheet}>{children}</View>
      </Animated.ScrollView>
    </ThemeBackgroundContainer>
  );
}

const useStyles = themed((color) => ({
  ground: { ...StyleSheet.absoluteFill, bottom: "30%" },
  scroller: { flex: 1, borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l },
  content: { flexGrow: 1 },
  // One point under the grip, or the banner shows through the seam between the two.
  sheet: { flexGrow: 1, marginTop: -1, paddingBottom: space.xl + safePaddingBottom, backgroundColor: color.modal },
}));
