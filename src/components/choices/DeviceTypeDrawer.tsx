import { type ReactNode, useState } from "react";
import { Animated, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { SOILD } from "@/common/constants/devices";
import { pixel, rem, space, touch } from "@/common/layout";
import { useBack } from "@/common/navigation";
import { themed } from "@/common/theme";
import { compareTexts, rowsOf } from "@/common/utils/values";
import { useAppSelector } from "@/store";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { KeptPane } from "../frame/KeptPane";
import { between } from "../overlays/motion";
import { useReveal } from "../overlays/useReveal";

const WIDTH = rem(120);
const ALL = { device_type: undefined, device_name: "全部" };
/** So near to the last type, the arrow that promises more is gone. */
const NEAR_END = 10;

interface TypeChoice {
  /** The chosen device type; none stands for "全部". */
  type: number | undefined;
  /** Never called for the type that is chosen already. */
  onChange: (type: number | undefined) => void;
  /** The chosen type stands white on green, instead of green on the panel. */
  filled?: boolean;
}

interface DeviceTypeDrawerProps extends TypeChoice {
  open: boolean;
  /** A type was chosen, or the mask or the back key was pressed. */
  onClose: () => void;
  /** The list that the drawer lies over; the bars above and below it stay free. */
  children: ReactNode;
}

/** Wraps a list of devices, and slides the device types in over it from the right. */
export function DeviceTypeDrawer({ open, onClose, onChange, children, ...choice }: DeviceTypeDrawerProps) {
  const styles = useStyles();
  const { progress, present } = useReveal(open);
  useBack(() => void onClose(), open);

  const choose = (type: number | undefined) => {
    onChange(type);
    onClose();
  };

  return (
    <View style={styles.fill}>
      <KeptPane shown={!open} style={styles.fill}>
        {children}
      </KeptPane>
      {present && (
        <View style={[styles.cover, !open && styles.deaf]}>
          <Animated.View style={[styles.mask, { opacity: progress }]} />
          <Pressable testID="mask" aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
          <Animated.View style={[styles.panel, { transform: [{ translateX: between(progress, WIDTH, 0) }] }]}>
            <Types {...choice} onChange={choose} />
          </Animated.View>
        </View>
      )}
    </View>
  );
}

function Types({ type, onChange, filled }: TypeChoice) {
  const styles = useStyles();
  const known = useAppSelector((state) => state.deviceTypeMap);
  const [{ content, view, scrolled }, setSizes] = useState({ content: 0, view: 0, scrolled: 0 });
  const note = (size: object) => setSizes((sizes) => ({ ...sizes, ...size }));
  const types = rowsOf(Object.values(known))
    .filter(({ device_type }) => device_type !== SOILD)
    .sort((a, b) => compareTexts(a.device_name, b.device_name));

  return (
    <>
      <ScrollView
        role="radiogroup"
        aria-label="设备类型"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={50}
        onLayout={({ nativeEvent }) => note({ view: nativeEvent.layout.height })}
        onContentSizeChange={(_, height) => note({ content: height })}
        onScroll={({ nativeEvent }) => note({ scrolled: nativeEvent.contentOffset.y })}
      >
        {[ALL, ...types].map(({ device_type, device_name }) => {
          const active = device_type === type;
          return (
            <Press
              key={device_type ?? "all"}
              role="radio"
              label={device_name}
              aria-checked={active}
              onPress={() => active || onChange(device_type)}
              style={[styles.type, active && filled && styles.filled]}
            >
              <Text tone={active ? (filled ? "onColor" : "textActive") : "textMain"} bold={active} center>
                {device_name}
              </Text>
            </Press>
          );
        })}
      </ScrollView>
      <View style={styles.foot}>
        {content - view - scrolled > NEAR_END && <Picture name="MoreBelow" size={24} tint="textActive" />}
      </View>
    </>
  );
}

const useStyles = themed((color) => ({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, overflow: "hidden", alignItems: "flex-end" },
  deaf: { pointerEvents: "none" },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: color.mask },
  panel: { flex: 1, width: WIDTH, backgroundColor: color.modal },
  type: {
    minHeight: touch(60),
    paddingHorizontal: space.s,
    justifyContent: "center",
    borderBottomWidth: pixel,
    borderColor: color.hairline,
  },
  filled: { backgroundColor: color.greenGround },
  foot: { height: rem(32), alignItems: "center", justifyContent: "center" },
}));
