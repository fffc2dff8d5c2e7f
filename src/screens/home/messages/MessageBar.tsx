import { useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { radius, rem, space, TOUCH, themed, useIsFocused } from "@/common";
import { between, Picture, Press, Text, useReducedMotion } from "@/components";
import type { HomeMessageRecord } from "@/records";
import { openMessage, withPolicy } from "./homeMessages";
import { MessageTicker } from "./MessageTicker";

const TURN_MS = 5000;
const REVEAL_MS = 300;
/** The bar reaches up behind the header's round corners, and so seems to come out from under it. */
const TUCKED = radius.l;

interface MessageBarProps {
  list: HomeMessageRecord[];
  /** Changes with every new list, which starts at its first message. */
  serial: number;
}

/** The strip under the header that shows the server's messages in turn. A tap opens the one that is shown. */
export function MessageBar({ list, serial }: MessageBarProps) {
  const styles = useStyles();
  const reveal = useBarReveal();
  const size = { height: between(reveal, TUCKED, TUCKED + TOUCH), opacity: reveal };
  return (
    <Animated.View style={[styles.ground, size]}>
      <Messages key={serial} messages={list.map(withPolicy)} />
    </Animated.View>
  );
}

/** Runs from 0 to 1. Not `glide`: its native driver cannot move a height. */
function useBarReveal() {
  const duration = useReducedMotion() ? 0 : REVEAL_MS;
  const [value] = useState(() => new Animated.Value(duration ? 0 : 1));
  useEffect(() => Animated.timing(value, { toValue: 1, duration, useNativeDriver: false }).start(), [value, duration]);
  return value;
}

function Messages({ messages }: { messages: HomeMessageRecord[] }) {
  const styles = useStyles();
  const [turn, setTurn] = useState(0);
  const running = useIsFocused() && messages.length > 1;
  useEffect(() => {
    if (!running) return;
    const timer = setTimeout(() => setTurn(turn + 1), TURN_MS);
    return () => clearTimeout(timer);
  }, [running, turn]);

  const shown = messages[turn % messages.length];
  return (
    <Press label="首页消息" readsTexts once onPress={() => shown && openMessage(shown)} style={styles.bar}>
      <Picture name="Loudspeaker" size={16} tint="textActive" />
      <MessageTicker messages={messages} turn={turn} />
      <View style={styles.badge}>
        <Text size="caption" tone="onColor" bold>
          {messages.length}
        </Text>
      </View>
      <Picture name="ArrowRightSmall" size={[8, 14]} tint="textActive" />
    </Press>
  );
}

const useStyles = themed((color) => ({
  ground: {
    marginTop: -TUCKED,
    justifyContent: "flex-end",
    overflow: "hidden",
    backgroundColor: color.homeMessageBarBG,
  },
  bar: { height: TOUCH, flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  badge: {
    minWidth: rem(22),
    alignItems: "center",
    paddingHorizontal: space.xs,
    borderRadius: radius.full,
    // As light an orange as small white digits can be read on.
    backgroundColor: "#D43C0A",
  },
}));
