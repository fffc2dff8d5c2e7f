import { Animated, View } from "react-native";
import { radius, rem, TOUCH, themed } from "@/common";
import { Press, Text } from "@/components";

const TITLES = ["设备", "智能"];
const TITLE_WIDTH = rem(52);
const BAR_WIDTH = rem(12);

interface WindowTitlesProps {
  shown: number;
  position: Animated.Value;
  onPress: (window: number) => void;
}

/** The names of the tab's windows: the one that slides in grows, and a short bar moves under it. */
export function WindowTitles({ shown, position, onPress }: WindowTitlesProps) {
  const styles = useStyles();
  const around = (window: number, there: number, away: number) =>
    position.interpolate({ inputRange: [window - 1, window, window + 1], outputRange: [away, there, away] });

  return (
    <View role="tablist" style={styles.titles}>
      {TITLES.map((title, window) => (
        <Press
          key={title}
          role="tab"
          label={`${title}页`}
          aria-selected={window === shown}
          onPress={() => onPress(window)}
          style={styles.title}
        >
          <Animated.View style={{ opacity: around(window, 1, 0.6), transform: [{ scale: around(window, 1, 0.8) }] }}>
            <Text size="title" bold allowFontScaling={false}>
              {title}
            </Text>
          </Animated.View>
        </Press>
      ))}
      <Animated.View style={[styles.bar, { transform: [{ translateX: Animated.multiply(position, TITLE_WIDTH) }] }]} />
    </View>
  );
}

const useStyles = themed((color) => ({
  titles: { flexDirection: "row" },
  title: { width: TITLE_WIDTH, height: TOUCH, alignItems: "center", justifyContent: "center" },
  bar: {
    position: "absolute",
    left: (TITLE_WIDTH - BAR_WIDTH) / 2,
    bottom: rem(3),
    width: BAR_WIDTH,
    height: rem(2),
    borderRadius: radius.full,
    backgroundColor: color.textActive,
    pointerEvents: "none",
  },
}));
