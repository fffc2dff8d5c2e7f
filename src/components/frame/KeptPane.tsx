import { type ReactNode, useEffect, useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { cover } from "@/platform/covered";

interface KeptPaneProps {
  shown: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of a screen that keeps its rows and its scroll position, out of reach of keys, while another part shows. */
export function KeptPane({ shown, style, children }: KeptPaneProps) {
  const pane = useRef<View>(null);
  useEffect(() => (shown || !pane.current ? undefined : cover(pane.current)), [shown]);
  return (
    <View ref={pane} aria-hidden={!shown} style={style}>
      {children}
    </View>
  );
}
