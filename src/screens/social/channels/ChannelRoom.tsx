import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { navigate, space, useParams } from "@/common";
import { NavButton, Page, Press, Text } from "@/components";
import { ChatInputer2, type ChatInputer2Handle, ChatList } from "@/components/conversation";
import { timeLabel } from "./texts";
import { UserMessage } from "./UserMessage";
import { type ChannelRoomEntry, useChannelChat } from "./useChannelChat";

export function ChannelRoom() {
  const { channel } = useParams("ChannelRoom");
  const { chat, isOwn, submit, resend } = useChannelChat(channel.id);
  const bar = useRef<ChatInputer2Handle>(null);
  const [writing, setWriting] = useState(false);

  const renderEntry = (entry: ChannelRoomEntry, older?: ChannelRoomEntry) =>
    entry.notice ? (
      <Text size="caption" center style={styles.notice}>
        {entry.notice}
      </Text>
    ) : (
      <UserMessage
        entry={entry}
        own={isOwn(entry)}
        time={timeLabel(entry.sendTime, entry.live ? entry.lastSendTime : older?.sendTime)}
        onResend={() => resend(entry)}
      />
    );

  const more = <NavButton label="频道信息" icon="NavMoreIcon2" onPress={() => navigate("ChannelInfo", { channel })} />;

  return (
    <Page title={channel.name} right={more}>
      <View style={styles.messages}>
        <ChatList chat={chat} isOwn={isOwn} renderItem={renderEntry} />
        {writing && (
          <Press label="收起输入面板" onPress={() => bar.current?.dismiss()} style={StyleSheet.absoluteFill} />
        )}
      </View>
      <ChatInputer2
        ref={bar}
        onSubmit={submit}
        onInputerRise={() => setWriting(true)}
        onInputerFall={() => setWriting(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ messages: { flex: 1 }, notice: { paddingTop: space.xl } });
