import type { ReactNode } from "react";
import { Keyboard, View } from "react-native";
import { pixel, space, touch } from "@/common/layout";
import { themed } from "@/common/theme";
import { Text } from "../base/Text";
import { Button } from "../buttons/Button";
import { IconBackButton, NavButton } from "../frame/NavButton";
import type { FrameProps } from "./Frame";
import { IosPopView } from "./IosPopView";

export interface PopPageProps {
  frame: Pick<FrameProps, "visible" | "onAnimationEnd">;
  title: string;
  /** The arrow or the back key was pressed. A tap beside the page only hides the keyboard, so nothing typed is lost. */
  onBack: () => void;
  /** Adds "重置" at the right end of the bar. */
  onReset?: () => void;
  confirmText?: string;
  onConfirm: () => unknown;
  children: ReactNode;
}

/** One step of a flow on a page that slides up: a way back, a title, the content and one button. */
export function PopPage({ frame, title, onBack, onReset, confirmText = "确定", onConfirm, children }: PopPageProps) {
  const styles = useStyles();
  return (
    <IosPopView.PopView {...frame} label={title} onCloseRequest={onBack} onMaskPress={Keyboard.dismiss}>
      <View style={styles.bar}>
        <View style={styles.side}>
          <IconBackButton onPress={onBack} />
        </View>
        <Text role="heading" size="title" bold>
          {title}
        </Text>
        <View style={[styles.side, styles.right]}>{onReset && <NavButton label="重置" onPress={onReset} />}</View>
      </View>
      <View style={styles.content}>{children}</View>
      <Button title={confirmText} onPress={onConfirm} style={styles.confirm} />
    </IosPopView.PopView>
  );
}

const useStyles = themed((color) => ({
  bar: {
    height: touch(52),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: space.xs,
    borderBottomWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.nav,
  },
  side: { flex: 1, flexDirection: "row" },
  right: { justifyContent: "flex-end" },
  content: { flex: 1 },
  confirm: { margin: space.l, marginTop: space.m },
}));
