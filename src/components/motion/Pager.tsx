import { Children, createContext, isValidElement, type ReactNode, useContext, useState } from "react";
import { Animated, PanResponder, type StyleProp, View, type ViewStyle } from "react-native";
import { radius, rem } from "@/common/layout";
import { themed } from "@/common/theme";
import { useLatest } from "@/common/useLatest";
import { clamp } from "@/common/utils/numbers";
import { OUT_OF_SIGHT } from "../base/outOfSight";
import { Press } from "../base/Press";
import { draggedSideways } from "./sideways";
import { glide, useGlide } from "./useGlide";

const TURN = 250;
/** Points per millisecond from which a short drag counts as a flick. */
const FLICK = 0.5;

const Position = createContext(new Animated.Value(0));

/** For a page that moves with the turning: the index of the page shown, with fractions between two pages. */
export const usePagerPosition = () => useContext(Position);

interface PagerProps {
  /** The page shown, for an owner that turns pages too. */
  page?: number;
  onPage?: (page: number) => void;
  /** A single page has no dots anyway. */
  dots?: "below" | "none";
  style?: StyleProp<ViewStyle>;
  /** One child for each page. */
  children: ReactNode;
}

/** Pages side by side, turned by finger, by mouse or by their dots. */
export function Pager({ page: given, onPage, dots = "below", style, children }: PagerProps) {
  const styles = useStyles();
  const pages = Children.toArray(children).filter(isValidElement);
  const count = pages.length;
  const [own, setOwn] = useState(0);
  const [width, setWidth] = useState(0);
  const within = (index: number) => clamp(index, 0, count - 1);
  const page = within(given ?? own);
  const position = useGlide(page, TURN);

  const show = (next: number) => {
    if (next === page) return;
    setOwn(next);
    onPage?.(next);
  };
  const drop = (pagesTurned: number) => {
    // Where the page changes, its own glide takes over from this one.
    glide(position, page, TURN).start();
    show(within(page + pagesTurned));
  };
  const latest = useLatest({ page, width, within, drop });

  const [pan] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove(_, { dx }) {
        const { page, width, within } = latest.current;
        position.setValue(within(page - dx / width));
      },
      onPanResponderRelease(_, { dx, vx }) {
        const far = Math.abs(dx) > latest.current.width / 4 || Math.abs(vx) > FLICK;
        latest.current.drop(far ? -Math.sign(dx) : 0);
      },
      onPanResponderTerminate: () => latest.current.drop(0),
    }),
  );

  const translateX = Animated.multiply(position, -width);
  return (
    <View style={style}>
      <View style={styles.window} onLayout={(event) => setWidth(event.nativeEvent.layout.width)} {...pan.panHandlers}>
        <Animated.View style={[styles.strip, { width: `${count * 100}%`, transform: [{ translateX }] }]}>
          {pages.map((content, index) => (
            <View key={content.key} style={styles.page} {...(index !== page && OUT_OF_SIGHT)}>
              <Position value={position}>{content}</Position>
            </View>
          ))}
        </Animated.View>
      </View>
      {dots !== "none" && count > 1 && (
        <View role="tablist" style={styles.dots}>
          {pages.map(({ key }, index) => (
            <Press
              key={key}
              role="tab"
              dense
              label={`第${index + 1}页`}
              aria-selected={index === page}
              onPress={() => show(index)}
              style={styles.dotArea}
            >
              <View style={[styles.dot, index === page && styles.currentDot]} />
            </Press>
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  window: { flexGrow: 1, flexShrink: 1, overflow: "hidden", ...draggedSideways },
  strip: { flexGrow: 1, flexShrink: 1, flexDirection: "row" },
  page: { flex: 1 },
  dots: { flexDirection: "row", justifyContent: "center", pointerEvents: "box-none" },
  dotArea: { width: rem(24), flexShrink: 1, height: rem(28), alignItems: "center", justifyContent: "center" },
  // Whole points: a scaled dot is rounded to pixels differently along each side and comes out oval.
  dot: { width: 6, height: 6, borderRadius: radius.full, backgroundColor: color.textTip },
  currentDot: { width: rem(16), backgroundColor: color.themeColor },
}));
