import { View } from "react-native";
import { radius, rem, SocketServices, SocketState, space, themed, Utils } from "@/common";
import { ActionRow } from "@/components";

const WORDS = { connecting: "连接中", open: "已连接", closed: "未连接" };

function socketLook(): keyof typeof WORDS {
  const state = SocketServices.getState();
  if (state === SocketState.OPEN) return "open";
  return state === SocketState.CONNECTING ? "connecting" : "closed";
}

/** The socket's state and its last sign of life, as they are at this render. */
export function SocketRow() {
  const styles = useStyles();
  const look = socketLook();
  const serverTime = SocketServices.getLastServerTime();
  return (
    <ActionRow
      title="状态"
      value={serverTime ? Utils.formatDate(new Date(serverTime * 1000)).completeDateStr : "无"}
      accessory={<View accessible role="img" aria-label={WORDS[look]} style={[styles.dot, styles[look]]} />}
    />
  );
}

const useStyles = themed((color) => ({
  dot: { width: rem(10), height: rem(10), marginHorizontal: space.xs, borderRadius: radius.full },
  connecting: { backgroundColor: "gold" },
  open: { backgroundColor: color.themeColor },
  closed: { backgroundColor: color.badge },
}));
