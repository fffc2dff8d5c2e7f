import { type ReactNode, type RefObject, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, Platform, type ScrollView, View } from "react-native";
import { CLIPPED, emit, PhoneInfo, radius, space, themed } from "@/common";
import { COUNT_BAR_HEIGHT, SheetGrip } from "@/components";
import { Middleware } from "./background/Middleware";
import type { Steering } from "./background/steering";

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
      translateY: y.interpolate({
        inputRange: [0, COUNT_BAR_HEIGHT],
        outputRange: [COUNT_BAR_HEIGHT, 0],
        extrapolate: "clamp",
      }),
    };
  });

  /** The keyboard reaches the bar's buttons while they are still below the screen. */
  const revealBar = () => {
    if (scrolled.current < COUNT_BAR_HEIGHT) scroller.current?.scrollTo({ y: COUNT_BAR_HEIGHT, animated: false });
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
        contentContainerStyle={{ minHeight: PhoneInfo.getInfo().height + COUNT_BAR_HEIGHT }}
      >
        <Middleware
          height={top}
          background={background}
          onHold={setSteering}
          onTap={(point) => emit("device_monitor_background_press", { device_id: deviceID, ...point })}
        />
        <SheetGrip />
        <View style={styles.blocks}>{children}</View>
      </Animated.ScrollView>
      <Animated.View onFocus={revealBar} style={[styles.bar, { transform: [{ translateY }] }]}>
        {bar}
      </Animated.View>
    </View>
  );
}

const useStyles = themed((color) => ({
  clip: { ...CLIPPED, flex: 1, borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l },
  // One point under the grip strip, or the background shows through the seam between the two.
  blocks: { flexGrow: 1, marginTop: -1, paddingBottom: space.xl + COUNT_BAR_HEIGHT, backgroundColor: color.modal },
  bar: { position: "absolute", left: 0, right: 0, bottom: 0 },
}));
