import { type ReactNode, type RefObject, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, Platform, type ScrollView, View } from "react-native";
import { emit, PhoneInfo, radius, rem, space, themed } from "@/common";
import { CLIPPED } from "../clipped";
import { BAR_HEIGHT } from "./BottomBar";
import { Middleware } from "./background/Middleware";
import type { Steering } from "./background/steering";

const CORNER = radius.l;

interface SheetProps {
  deviceID: string;
  /** How much of the background stays in view above the sheet at rest. */
  top: number;
  background: RefObject<Steering | null>;
  /** Slides in from below, point for point as the sheet is scrolled. */
  bar: ReactNode;
  children: ReactNode;
}

/** The sheet that is pushed up over the background. */
export function Sheet({ deviceID, top, background, bar, children }: SheetProps) {
  const styles = useStyles();
  const scroller = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const [steering, setSteering] = useState(false);
  const [{ onScroll, translateY }] = useState(() => {
    const y = new Animated.Value(0);
    return {
      onScroll: Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y } } }], {
        useNativeDriver: Platform.OS !== "web",
        listener: ({ nativeEvent }) => {
          scrolled.current = nativeEvent.contentOffset.y;
        },
      }),
      translateY: y.interpolate({ inputRange: [0, BAR_HEIGHT], outputRange: [BAR_HEIGHT, 0], extrapolate: "clamp" }),
    };
  });

  /** The keyboard reaches the bar's buttons while they are still below the screen. */
  const revealBar = () => {
    if (scrolled.current < BAR_HEIGHT) scroller.current?.scrollTo({ y: BAR_HEIGHT, animated: false });
  };

  return (
    <View style={styles.clip}>
      <Animated.ScrollView
        ref={scroller}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEnabled={!steering}
        scrollEventThrottle={16}
        onScroll={onScroll}
        stickyHeaderIndices={[1]}
        contentContainerStyle={{ minHeight: PhoneInfo.getInfo().height + BAR_HEIGHT }}
      >
        <Middleware
          height={top}
          background={background}
          onHold={setSteering}
          onTap={(point) => emit("device_monitor_background_press", { device_id: deviceID, ...point })}
        />
        <View style={styles.bangs}>
          <View style={styles.grip} />
        </View>
        <View style={styles.blocks}>{children}</View>
      </Animated.ScrollView>
      <Animated.View onFocus={revealBar} style={[styles.bar, { transform: [{ translateY }] }]}>
        {bar}
      </Animated.View>
    </View>
  );
}

const roundTop = { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER };

const useStyles = themed((color) => ({
  clip: { ...roundTop, ...CLIPPED, flex: 1 },
  bangs: { ...roundTop, height: CORNER, alignItems: "center", justifyContent: "center", backgroundColor: color.modal },
  grip: { width: rem(28), height: rem(3), borderRadius: radius.xs, backgroundColor: color.track },
  // One point under the grip strip, or the background shows through the seam between the two.
  blocks: { flexGrow: 1, marginTop: -1, paddingBottom: space.xl + BAR_HEIGHT, backgroundColor: color.modal },
  bar: { position: "absolute", left: 0, right: 0, bottom: 0 },
}));
