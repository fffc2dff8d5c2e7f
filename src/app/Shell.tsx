import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { StackKey } from "@/common/navigation/onTop";
import { LayerHost } from "@/components/layer/Layer";
import { cover } from "@/platform/covered";
import { ScreenGuard } from "./ScreenGuard";

/** Stands around every route of the stack: its layers, its guard, and no presses or keys while it is covered. */
export function Shell({ routeKey, children }: { routeKey: string; children: ReactNode }) {
  const focused = useIsFocused();
  const view = useRef<View>(null);

  useLayoutEffect(() => (focused || !view.current ? undefined : cover(view.current)), [focused]);

  // Not `flex: 1`: in a phone's browser the card would grow with its content, and lists would scroll the page.
  return (
    <View ref={view} style={StyleSheet.absoluteFill}>
      <StackKey value={routeKey}>
        <ScreenGuard>
          <LayerHost>{children}</LayerHost>
        </ScreenGuard>
      </StackKey>
    </View>
  );
}
