import { type ReactNode, useState } from "react";
import { Animated, Platform, StyleSheet, View } from "react-native";
import { navHeight, radius, rem, safePaddingTop, space, TOUCH, themed } from "@/common";
import { COUNT_BAR_HEIGHT, GradientBGView, Nav, NavButton, Photo, SheetGrip, Text } from "@/components";

/** Where the sheet begins at rest; the cover reaches on under its round corners. */
const SHEET_TOP = safePaddingTop + rem(240);
const COVER_HEIGHT = SHEET_TOP + space.xl;
/** The picture is darkened at both ends, where the white texts stand. */
const TOP_SHADE = ["rgba(0, 0, 0, 0.54)", "rgba(0, 0, 0, 0.26)"] as const;
const FOOT_SHADE = [TOP_SHADE[1], "rgba(0, 0, 0, 0.8)"] as const;

interface CoverPageProps {
  title: string;
  cover?: string;
  /** Stands on the cover and fades as the sheet is pushed up; the title then takes its place. */
  header: ReactNode;
  onBack: () => void;
  onMenu: () => void;
  children: ReactNode;
}

function followScrolling() {
  const y = new Animated.Value(0);
  const along = (inputRange: number[], outputRange: number[]) =>
    y.interpolate({ inputRange, outputRange, extrapolate: "clamp" });
  return {
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y } } }], { useNativeDriver: Platform.OS !== "web" }),
    scale: y.interpolate({ inputRange: [-100, 0], outputRange: [2, 1], extrapolateRight: "clamp" }),
    headerOpacity: along([0, rem(66)], [1, 0]),
    titleOpacity: along([44, 150], [0, 1]),
  };
}

/** A sheet that is pushed up over a farm's cover picture. */
export function CoverPage({ title, cover, header, onBack, onMenu, children }: CoverPageProps) {
  const styles = useStyles();
  const [{ onScroll, scale, headerOpacity, titleOpacity }] = useState(followScrolling);

  return (
    <View style={styles.page}>
      <View style={styles.below} />
      <Animated.View style={[styles.banner, { transform: [{ scale }] }]}>
        {cover && <Photo uri={cover} resize={375} style={StyleSheet.absoluteFill} />}
        <GradientBGView colors={TOP_SHADE} direction="down" style={styles.top} />
        <GradientBGView colors={FOOT_SHADE} direction="down" style={styles.foot} />
      </Animated.View>
      <Nav
        look="over"
        title={
          <Animated.View style={[styles.title, { opacity: titleOpacity }]}>
            <Text role="heading" aria-level={1} size="title" tone="onColor" bold numberOfLines={1}>
              {title}
            </Text>
          </Animated.View>
        }
        left={<NavButton label="返回" icon="NavBackIcon2" onPress={onBack} />}
        right={<NavButton label="更多" icon="NavMoreIcon" onPress={onMenu} />}
      />
      <View style={styles.clip}>
        <Animated.ScrollView
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          stickyHeaderIndices={[1]}
        >
          <Animated.View style={[styles.header, { opacity: headerOpacity }]}>{header}</Animated.View>
          <SheetGrip />
          <View style={styles.sheet}>{children}</View>
        </Animated.ScrollView>
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  page: { flex: 1, paddingTop: navHeight, backgroundColor: color.greenGround },
  // Shows where the sheet is short, or is pulled beyond its end.
  below: { ...StyleSheet.absoluteFill, top: COVER_HEIGHT, backgroundColor: color.modal },
  banner: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: COVER_HEIGHT,
    backgroundColor: color.themeColor,
  },
  top: { height: navHeight + TOUCH },
  foot: { flex: 1 },
  title: { flexShrink: 1 },
  clip: { flex: 1, overflow: "hidden", borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l },
  header: { height: SHEET_TOP - navHeight, justifyContent: "flex-end" },
  // One point under the grip strip, or the cover shows through the seam between the two.
  sheet: { marginTop: -1, paddingBottom: COUNT_BAR_HEIGHT + space.xl, backgroundColor: color.modal },
}));
