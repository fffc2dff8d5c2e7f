import { useRef, useState } from "react";
import { Animated, ScrollView, View } from "react-native";
import { radius, rem, space, themed, useObservable } from "@/common";
import { IconButton, OUT_OF_SIGHT, Text, useGlide } from "@/components";
import type { RoomConnection } from "./RoomConnection";

const WIDTH = rem(170);
const SLIDE = 500;

/** All that was said in the room. It waits beyond the left edge, with only its handle in sight. */
export function RoomHistoryPanel({ connection }: { connection: RoomConnection }) {
  const styles = useStyles();
  const history = useObservable(connection.history);
  const lines = useRef<ScrollView>(null);
  const [shown, setShown] = useState(false);
  const translateX = useGlide(shown ? 0 : -WIDTH, SLIDE);

  return (
    <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>
      <View style={styles.sheet} {...(!shown && OUT_OF_SIGHT)}>
        <ScrollView
          ref={lines}
          role="log"
          aria-label="聊天记录"
          tabIndex={0}
          onContentSizeChange={() => lines.current?.scrollToEnd({ animated: false })}
          contentContainerStyle={styles.lines}
        >
          {history.map(({ n, nickName, content }) => (
            <Text key={n} size="caption" tone="onColor">
              <Text size="caption" tone="onVideo">{`${nickName}: `}</Text>
              {content}
            </Text>
          ))}
        </ScrollView>
      </View>
      <IconButton
        label={shown ? "收起聊天记录" : "展开聊天记录"}
        icon={shown ? "ArrowLeftSmall" : "ArrowRightSmall"}
        size={[8, 14]}
        tint="onColor"
        onPress={() => {
          lines.current?.scrollToEnd({ animated: false });
          setShown(!shown);
        }}
        style={styles.handle}
      />
    </Animated.View>
  );
}

const rightCorners = (size: number) => ({ borderTopRightRadius: size, borderBottomRightRadius: size });

const useStyles = themed((color) => ({
  panel: { position: "absolute", bottom: space.xs, height: rem(126), flexDirection: "row", zIndex: 1 },
  sheet: { width: WIDTH, ...rightCorners(radius.s), backgroundColor: color.tipGround },
  lines: { padding: space.s, gap: space.xs },
  // The rim shows it on the black beside the picture too.
  handle: {
    alignSelf: "center",
    ...rightCorners(rem(22)),
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: color.track,
    backgroundColor: color.photoShade,
  },
}));
