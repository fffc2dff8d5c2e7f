import { StyleSheet } from "react-native";
import { Collected, Constants, rem, useLoad } from "@/common";
import { Press, Spinner, Text } from "@/components";
import type { DeviceRef } from "@/records";
import { DeviceSummary } from "../discovery/panel/DeviceSummary";
import { CloseButton, card } from "./cardParts";

const WITH_PHOTOS: number[] = [Constants.KV1, Constants.RX1, Constants.KV2, Constants.PW1];

interface DeviceBriefCardProps {
  device: DeviceRef;
  /** Counts the presses on the map: each asks afresh, and only the last one's answer is shown. */
  turn: number;
  onPress: () => void;
  onClose: () => void;
}

/** It can be pressed also while its brief is on the way or has failed. */
export function DeviceBriefCard({ device, turn, onPress, onClose }: DeviceBriefCardProps) {
  const type = device.device_type;
  // The card itself tells of a failure.
  const { data, loading } = useLoad(() => Collected.brief(device), { query: turn, onError: () => {} });
  const cover = loading ? <Spinner size="large" /> : <Text tone="textSub">加载失败</Text>;

  return (
    <>
      <Press label={`查看设备 ${data?.name ?? ""}`.trim()} onPress={onPress} style={[card.summary, styles.box]}>
        {data ? <DeviceSummary type={type} brief={data} withPhoto={WITH_PHOTOS.includes(type)} /> : cover}
      </Press>
      <CloseButton onPress={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: rem(114.5), paddingRight: rem(40), justifyContent: "center" },
});
