import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { request, space, write } from "@/common";
import { Page, RowGroup, Switch, Text } from "@/components";
import type { ResultRecord } from "@/records";
import { store, updateUserInfo } from "@/store";
import { saveSubscribed } from "../requests";

export function SubscribeSetting() {
  return (
    <Page title="订阅设置" scroll padded>
      <RowGroup>
        <SettingItem
          title="订阅我们"
          description="开启后，若有新的设备或农场共享时将会收到消息提示"
          field="is_subscribe_robot"
          save={saveSubscribed}
          notes={{ on: "订阅成功", off: "已取消订阅" }}
        />
        <SettingItem
          title="消息推送"
          description="开启后，将接收预警、私信等相关消息推送"
          field="receipt_notification_flag"
          save={(on) => request("notificationSetting", { path: [Number(on)] })}
          notes={{ on: "已开启通知功能", off: "已关闭通知功能" }}
        />
      </RowGroup>
    </Page>
  );
}

interface SettingItemProps {
  title: string;
  description: string;
  /** Where the user record keeps the position: 1 is on. */
  field: "is_subscribe_robot" | "receipt_notification_flag";
  save: (on: boolean) => Promise<ResultRecord>;
  notes: { on: string; off: string };
}

/** After a failure the switch stays where the user put it; the stored position shows again at the next opening. */
function SettingItem({ title, description, field, save, notes }: SettingItemProps) {
  const [startsOn] = useState(() => store.getState().userInfo[field] === 1);

  const onSwitch = async (on: boolean) => {
    const saved = await write(save(on), { cover: false, message: on ? notes.on : notes.off });
    if (saved) store.dispatch(updateUserInfo({ [field]: Number(on) }));
  };

  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <Text size="lead">{title}</Text>
        <Switch label={title} defaultChecked={startsOn} onSwitch={onSwitch} />
      </View>
      <Text size="caption" tone="textSub">
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { paddingHorizontal: space.l, paddingTop: space.s, paddingBottom: space.l },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
