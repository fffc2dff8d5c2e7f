import { StyleSheet, View } from "react-native";
import { navigate, space } from "@/common";
import { Press, Text } from "@/components";
import type { DeviceRef } from "@/records";

const FARM = 1;
const DEVICE = 2;

/** What the share robot announces. Positions are in WGS-84. */
export type ShareNotice =
  | { type: typeof FARM; farm_id: string; gpsx: number; gpsy: number }
  | ({ type: typeof DEVICE; location_longitude: number; location_latitude: number } & DeviceRef);

const THINGS: Partial<Record<number, string>> = { [FARM]: "农场", [DEVICE]: "设备" };

function showOnMap(notice: ShareNotice) {
  if (notice.type === FARM)
    return navigate("Discovery", { moveToFarm: { lat: notice.gpsy, lng: notice.gpsx, farm_id: notice.farm_id } });
  const { location_latitude: lat, location_longitude: lng, device_id, device_type } = notice;
  navigate("Discovery", { moveToDevice: { lat, lng, device_id, device_type } });
}

export function ShareNoticeMessage({ notice, content }: { notice: ShareNotice; content?: string | null }) {
  const title = `又有${THINGS[notice.type] ?? ""}共享啦`;
  const words = (
    <View style={styles.words}>
      <Text size="lead" bold>
        {title}
      </Text>
      <Text>{content}</Text>
      <Text tone="textActive">{"马上围观>>>"}</Text>
    </View>
  );

  if (notice.type !== FARM && notice.type !== DEVICE) return words;
  return (
    <Press label={title} readsTexts onPress={() => showOnMap(notice)}>
      {words}
    </Press>
  );
}

const styles = StyleSheet.create({ words: { gap: space.xs, paddingVertical: space.xs } });
