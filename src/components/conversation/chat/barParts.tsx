import type { ReactNode } from "react";
import { View } from "react-native";
import type { PictureKey } from "@/assets";
import { pixel, radius, rem, space, TOUCH, textSize } from "@/common/layout";
import { themed } from "@/common/theme";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { IconButton } from "../../buttons/IconButton";
import { Input } from "../../inputs/Input";
import { growing, leavesCaret } from "./caret";
import type { Composer } from "./useComposer";

interface ChatInputBarProps {
  composer: Composer;
  placeholder?: string;
  /** What follows the field. */
  buttons: ReactNode;
  /** What lies under the row. */
  children: ReactNode;
}

export function ChatInputBar({ composer, placeholder = "", buttons, children }: ChatInputBarProps) {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Input {...composer.field} label="输入内容" placeholder={placeholder} multiline style={styles.field} />
        {buttons}
      </View>
      {children}
    </View>
  );
}

export function BarButton({ label, icon, onPress }: { label: string; icon: PictureKey; onPress: () => void }) {
  return <IconButton label={label} icon={icon} size={26} tint="textSub" onPress={onPress} {...leavesCaret} />;
}

export function BoardButton({ offers, composer }: { offers: "keyboard" | "emoji"; composer: Composer }) {
  return offers === "keyboard" ? (
    <BarButton label="键盘" icon="InputKeyboard" onPress={composer.showKeyboard} />
  ) : (
    <BarButton label="表情" icon="InputEmoji" onPress={composer.showEmoji} />
  );
}

/** It stays enabled while it is busy: a disabled button would let the press take the caret out of the field. */
export function SendButton({ busy, onPress }: { busy: boolean; onPress: () => unknown }) {
  const styles = useStyles();
  return (
    <Press label="发送" aria-busy={busy} resting={busy} onPress={onPress} style={styles.sendArea} {...leavesCaret}>
      <View style={[styles.send, busy && styles.busy]}>
        <Text bold tone="onColor">
          发送
        </Text>
      </View>
    </Press>
  );
}

const LINE_HEIGHT = rem(20);

const useStyles = themed((color) => ({
  bar: { backgroundColor: color.nav, borderTopWidth: pixel, borderColor: color.hairline },
  row: {
    flexDirection: "row",
    alignItems: "flex-end",
    paddingLeft: space.l,
    paddingRight: space.m,
    paddingVertical: space.s,
  },
  field: {
    flex: 1,
    maxHeight: rem(100),
    marginRight: space.xs,
    paddingHorizontal: space.m,
    paddingVertical: (TOUCH - LINE_HEIGHT) / 2,
    borderRadius: TOUCH / 2,
    fontSize: textSize.lead,
    lineHeight: LINE_HEIGHT,
    backgroundColor: color.fill,
    ...growing,
  },
  sendArea: { height: TOUCH, paddingHorizontal: space.s, justifyContent: "center" },
  send: {
    width: rem(60),
    height: rem(32),
    borderRadius: radius.full,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: color.greenGround,
  },
  busy: { opacity: 0.5 },
}));
