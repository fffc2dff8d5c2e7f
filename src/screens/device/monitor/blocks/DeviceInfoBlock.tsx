import { StyleSheet, View } from "react-native";
import { deviceAddress, openMapNavigation, rem, space, TOUCH, toPoint } from "@/common";
import { Button, Picture, Press, StateTag, Text } from "@/components";
import type { DeviceBriefRecord } from "@/records";
import type { Relation } from "../useRelation";

interface DeviceInfoBlockProps {
  name: string | undefined;
  info: DeviceBriefRecord;
  relation: Relation;
}

/** Names the device, leads the way to it, and lets a visitor follow it. */
export function DeviceInfoBlock({ name, info, relation }: DeviceInfoBlockProps) {
  const { owner, is_notice } = relation.state;
  const follows = is_notice === 1;
  const address = deviceAddress(info);
  const showWay = () => openMapNavigation(name, toPoint(info.location_longitude, info.location_latitude));

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <View style={styles.names}>
          <View style={styles.title}>
            <Text size="title" bold style={styles.name}>
              {name}
            </Text>
            <StateTag status={info.status} />
          </View>
          <Text size="caption" tone="textSub" selectable>
            设备ID：{info.device_id}
          </Text>
        </View>
        {!owner && (
          <Button
            title={follows ? "取消关注" : "关注"}
            kind={follows ? "plain" : "main"}
            small
            onPress={relation.toggleFollow}
          />
        )}
      </View>
      <Press label={`导航到${address || "设备"}`} once onPress={showWay} style={styles.place}>
        <Picture name="IconLocation" size={16} tint="textActive" />
        <Text tone="textActive" style={styles.address}>
          {address || "暂无地址"}
        </Text>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  // The touch area of the address reaches into the gap above the next section.
  block: { paddingHorizontal: space.l, paddingTop: space.s, marginBottom: -space.m },
  head: { flexDirection: "row", alignItems: "center", gap: space.m },
  names: { flex: 1, gap: space.xs },
  title: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flexShrink: 1, minHeight: rem(26), lineHeight: rem(26) },
  place: { minHeight: TOUCH, flexDirection: "row", alignItems: "center", gap: space.xs },
  address: { flex: 1, textDecorationLine: "underline" },
});
