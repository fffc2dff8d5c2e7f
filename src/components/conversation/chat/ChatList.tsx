import { FlashList, type FlashListRef } from "@shopify/flash-list";
import { type ReactNode, useEffect, useRef } from "react";
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from "react-native";
import { radius, space } from "@/common/layout";
import type { ChatEntry } from "@/common/loading/ChatLoader";
import type { Chat } from "@/common/loading/useChat";
import { useLatest } from "@/common/useLatest";
import { Text } from "../../base/Text";
import { ListCell } from "../../list/ListCell";
import { LoadState } from "../../states/LoadState";
import { Spinner } from "../../states/Spinner";
import { ShadowBox } from "../../surfaces/ShadowBox";

interface ChatListProps<Message> {
  chat: Chat<Message>;
  /** `older` is the message just above, against which a time label is decided. */
  renderItem: (message: Message, older: Message | undefined) => ReactNode;
  /** What the user has just sent is brought into view; what others send is only while the end shows. */
  isOwn: (message: Message) => boolean;
  empty?: string;
  /** A finger drags the list; it may be told several times. */
  onDrag?: () => void;
}

/** The end shows, as far as following it goes, within this part of the list's height. */
const NEAR_END = 0.2;
// Not a mirrored list: in that the mouse wheel and screen readers run the wrong way.
const FOLLOW_END = { startRenderingFromBottom: true, autoscrollToBottomThreshold: NEAR_END };

/** Older messages are asked for within this part of the list's height from its top. */
const NEAR_TOP = 0.5;

/** Renders a `useChat` with its newest message at the bottom. Older ones are put in front, and the view stays. */
export function ChatList<Message>(props: ChatListProps<Message>) {
  const { chat, empty = "还没有消息，打个招呼吧" } = props;
  const load = { ...chat, data: chat.entries, reload: chat.loadOlder };
  return (
    <View style={styles.list}>
      <LoadState load={load} empty={empty}>
        <Messages {...props} />
        <HistoryState chat={chat} />
      </LoadState>
    </View>
  );
}

/** Mounted with the first messages: only then can the list start at its end. */
function Messages<Message>({ chat, renderItem, isOwn, onDrag }: ChatListProps<Message>) {
  const list = useRef<FlashListRef<ChatEntry<Message>>>(null);
  const failed = useLatest(chat.error !== undefined);
  const endShows = useRef(true);
  const height = useRef(0);
  const newest = chat.entries.at(-1);
  const ownKey = newest && isOwn(newest.message) ? newest.key : undefined;

  useEffect(() => {
    if (ownKey !== undefined) list.current?.scrollToEnd({ animated: true });
  }, [ownKey]);

  // The list tells only once that its top is near: after a page too short to push the top away it stays silent.
  const fillUp = () => {
    if (!list.current || failed.current) return;
    if (list.current.getAbsoluteLastScrollOffset() <= list.current.getWindowSize().height * NEAR_TOP) chat.loadOlder();
  };

  const noteEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // A keyboard that has just taken half of the list has scrolled nothing: `onLayout` is about to tell of it.
    const visible = Math.max(height.current, layoutMeasurement.height);
    endShows.current = contentSize.height - contentOffset.y - visible <= visible * NEAR_END;
  };

  // The list itself loses its end when photos come late, one soon after the other, and at times when a keyboard opens.
  const followEnd = () => {
    if (endShows.current) list.current?.scrollToEnd({ animated: false });
  };

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    height.current = nativeEvent.layout.height;
    followEnd();
  };

  return (
    <FlashList
      ref={list}
      data={chat.entries}
      keyExtractor={({ key }) => key}
      renderItem={({ item, index }) => (
        // Cells are reused; the key keeps one message's state, such as a picture's size, from passing to the next.
        <View key={item.key}>{renderItem(item.message, chat.entries[index - 1]?.message)}</View>
      )}
      CellRendererComponent={ListCell}
      maintainVisibleContentPosition={FOLLOW_END}
      onStartReached={chat.loadOlder}
      onStartReachedThreshold={NEAR_TOP}
      onCommitLayoutEffect={() => requestAnimationFrame(fillUp)}
      onScroll={noteEnd}
      onContentSizeChange={followEnd}
      onLayout={onLayout}
      onScrollBeginDrag={onDrag}
      // A browser tells nothing of a drag.
      onTouchMove={onDrag}
      contentContainerStyle={styles.content}
    />
  );
}

/** Lies over the list: as its header it would give way to rows of unknown height, and the messages would jump. */
function HistoryState({ chat }: { chat: Pick<Chat<unknown>, "loading" | "error" | "loadOlder"> }) {
  return (
    <View style={styles.top}>
      {chat.loading && <Spinner />}
      {chat.error !== undefined && (
        <ShadowBox shadow="raised" label="加载失败，点击重试" onPress={chat.loadOlder} style={styles.retry}>
          <Text tone="textActive">加载失败，点击重试</Text>
        </ShadowBox>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: space.m },
  top: { position: "absolute", top: space.s, alignSelf: "center" },
  retry: { justifyContent: "center", paddingHorizontal: space.l, borderRadius: radius.full },
});
