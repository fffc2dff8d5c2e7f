import { useEffect, useRef, useState } from "react";
import { Animated, View } from "react-native";
import { themed } from "@/common/theme";
import { useLatest } from "@/common/useLatest";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { glide } from "../motion/useGlide";
import { Spinner } from "../states/Spinner";
import type { PullBoxProps } from "./pull";
import { watchPull } from "./watchPull";

const TRIGGER = 56;

/** Pull to refresh around a scrolling view: by finger or mouse, or by a button that only the keyboard reaches. */
export function PullBox({ refreshing, onRefresh, children }: PullBoxProps) {
  const styles = useStyles();
  const box = useRef<View>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [pulling, setPulling] = useState(false);
  const [focused, setFocused] = useState(false);
  const refresh = useLatest(refreshing ? undefined : onRefresh);
  const enabled = onRefresh !== undefined;

  useEffect(() => {
    if (!enabled) return;
    return watchPull(box.current as unknown as HTMLElement, {
      onMove(distance) {
        setPulling(true);
        offset.setValue(distance);
      },
      onRelease(distance) {
        setPulling(false);
        if (distance >= TRIGGER) refresh.current?.();
      },
    });
  }, [enabled, offset, refresh]);

  useEffect(() => {
    if (pulling) return;
    glide(offset, refreshing ? TRIGGER : 0, 200).start();
  }, [pulling, refreshing, offset]);

  const opacity = offset.interpolate({ inputRange: [TRIGGER / 2, TRIGGER], outputRange: [0, 1] });
  return (
    <View ref={box} style={[styles.box, enabled && styles.unselectable]}>
      {(pulling || refreshing) && (
        <Animated.View style={[styles.spinner, { opacity }]}>
          <Spinner aria-label={refreshing ? "正在刷新" : "下拉刷新"} />
        </Animated.View>
      )}
      {enabled && (
        <Press
          label="刷新"
          dense
          onPress={() => refresh.current?.()}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={focused ? styles.button : styles.hiddenButton}
        >
          {focused && <Text tone="textActive">刷新</Text>}
        </Press>
      )}
      <Animated.View style={[styles.content, { transform: [{ translateY: offset }] }]}>{children()}</Animated.View>
    </View>
  );
}

const useStyles = themed((color) => ({
  box: { flex: 1, overflow: "hidden" },
  unselectable: { userSelect: "none" },
  content: { flex: 1 },
  spinner: { position: "absolute", left: 0, right: 0, height: TRIGGER, justifyContent: "center" },
  hiddenButton: { position: "absolute", width: 1, height: 1 },
  button: {
    position: "absolute",
    zIndex: 1,
    top: 8,
    alignSelf: "center",
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: color.modal,
  },
}));
