import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { message, rem, request, touch, useLoad, useParams } from "@/common";
import { glide, LoadState, NavButton, Page, Picture, ROW_LAYOUT, RowGroup, Text, useReducedMotion } from "@/components";
import type { DeviceRef } from "@/records";
import { findingOf } from "./verdicts";
import { WaveBars } from "./WaveBars";

const CASCADE_MS = 100;

async function checkHealth({ device_id, device_type }: DeviceRef) {
  const answer = await request("checkDeviceStatus", { path: [device_id, device_type] });
  return { ...answer, data: Object.entries(answer.data ?? {}) };
}

/** Has the server examine a device, and lists the verdicts. */
export function DeviceMeasuring() {
  const { device } = useParams("DeviceMeasuring");
  // Each round is a new query, so the verdicts of the last one go at once.
  const [round, setRound] = useState(0);
  const results = useLoad(() => checkHealth(device), { query: [device.device_id, round], live: false });
  useEffect(() => {
    if (results.data) message("检测完成!");
  }, [results.data]);

  return (
    <Page scroll padded title="设备状态" right={<NavButton label="重新检测" onPress={() => setRound(round + 1)} />}>
      {results.loading ? (
        <WaveBars label="检测中" />
      ) : (
        <LoadState load={results} empty="暂无检测结果">
          <RowGroup>
            {results.data?.map(([item, code], index) => (
              <CheckItem key={item} item={item} code={code} index={index} />
            ))}
          </RowGroup>
        </LoadState>
      )}
    </Page>
  );
}

function CheckItem({ item, code, index }: { item: string; code: number | null; index: number }) {
  const { title, verdict, icon } = findingOf(item, code);
  const still = useReducedMotion();
  const [shown] = useState(() => new Animated.Value(still ? 1 : 0));
  useEffect(() => {
    const timer = setTimeout(() => glide(shown, 1).start(), index * CASCADE_MS);
    return () => clearTimeout(timer);
  }, [shown, index]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [rem(16), 0] });

  return (
    <Animated.View accessible style={[styles.row, { opacity: shown, transform: [{ translateY }] }]}>
      <Picture name={icon} size={18} />
      <Text size="lead" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text tone="textSub">{verdict}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { ...ROW_LAYOUT, minHeight: touch(52) },
  title: { flex: 1 },
});
