import { useRef, useState } from "react";
import { type LayoutRectangle, Pressable, StyleSheet, View } from "react-native";
import { navHeight, radius, space, TOUCH } from "@/common/layout";
import { useBack } from "@/common/navigation";
import { themed } from "@/common/theme";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { Layer } from "../../layer/Layer";
import { holdFocus } from "../../overlays/holdFocus";

const HEIGHT = TOUCH;
const GAP = space.s;

interface ActionPopoverProps {
  /** What it belongs to, measured in the window. */
  anchor: LayoutRectangle;
  actions: readonly { title: string; run?: () => unknown }[];
  onClose: () => void;
}

/** A short row of actions above its anchor, or below it where the navigation bar is in the way. */
export function ActionPopover({ anchor, actions, onClose }: ActionPopoverProps) {
  const styles = useStyles();
  const cover = useRef<View>(null);
  // In a wide browser window the app does not begin at the window's edge.
  const [appLeft, setAppLeft] = useState<number>();
  const above = anchor.y - HEIGHT - GAP;
  const top = above > navHeight ? above : anchor.y + anchor.height + GAP;
  useBack(onClose, true);

  return (
    <Layer>
      <Pressable
        ref={cover}
        aria-hidden
        tabIndex={-1}
        onLayout={() => cover.current?.measureInWindow((x) => setAppLeft(x))}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      {appLeft !== undefined && (
        <View
          ref={holdFocus}
          role="dialog"
          aria-label="评论操作"
          style={[styles.menu, { top, left: anchor.x - appLeft }]}
        >
          {actions.map(({ title, run }) => (
            <Press
              key={title}
              label={title}
              style={styles.action}
              onPress={() => {
                onClose();
                run?.();
              }}
            >
              <Text tone="onColor">{title}</Text>
            </Press>
          ))}
        </View>
      )}
    </Layer>
  );
}

const useStyles = themed((color) => ({
  menu: { position: "absolute", flexDirection: "row", borderRadius: radius.s, backgroundColor: color.popMenu },
  action: { height: HEIGHT, paddingHorizontal: space.l, justifyContent: "center" },
}));
