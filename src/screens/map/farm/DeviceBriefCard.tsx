import { View } from "react-native";
import { Collected, Constants, rem, themed, Utils, useLoad } from "@/common";
import { Photo, Press, Spinner, Text } from "@/components";
import type { DeviceBriefRecord, FarmDevicePointRecord } from "@/records";
import { CloseButton, card } from "./cardParts";

const WITH_PHOTOS: number[] = [Constants.KV1, Constants.RX1, Constants.KV2, Constants.PW1];

interface DeviceBriefCardProps {
  device: FarmDevicePointRecord;
  /** Counts the presses on the map: each asks afresh, and only the last one's answer is shown. */
  turn: number;
  onPress: () => void;
  onClose: () => void;
}

/** It can be pressed also while its brief is on the way or has failed. */
export function DeviceBriefCard({ device, turn, onPress, onClose }: DeviceBriefCardProps) {
  const styles = useStyles();
  // The card itself tells of a failure.
  const { data, loading } = useLoad(() => Collected.brief(device), { query: turn, onError: () => {} });
  const cover = loading ? <Spinner size="large" /> : <Text tone="textSub">加载失败</Text>;

  return (
    <>
      <Press label={`查看设备 ${data?.name ?? ""}`.trim()} onPress={onPress} style={[card.summary, styles.box]}>
        {data ? <Brief device={device} brief={data} /> : cover}
      </Press>
      <CloseButton onPress={onClose} />
    </>
  );
}

function Brief({ device, brief }: { device: FarmDevicePointRecord; brief: DeviceBriefRecord }) {
  const styles = useStyles();
  const { device_type, version } = device;
  const isOnline = brief.status === "online";
  const fallback = device_type === Constants.KV2 ? "KV2BG" : "EmptyImage2";

  return (
    <>
      {WITH_PHOTOS.includes(device_type) && (
        <Photo uri={brief.image_path} size={80} radius={8} resize={100} fallback={fallback} />
      )}
      <View style={card.texts}>
        <Text size={16} bold numberOfLines={1} style={card.besideClose}>
          {brief.name || "未命名设备"}
        </Text>
        <Text size={13} tone="textSub" numberOfLines={1}>
          {Utils.deviceAddress(brief) || "暂无地址信息"}
        </Text>
        <View style={card.line}>
          <Text size={13} tone="textSub">
            {brief.collect_time ? Utils.formatDate(new Date(brief.collect_time * 1000)).fullDateWithoutSecond : ""}
          </Text>
          <View style={[styles.pill, isOnline && { backgroundColor: Utils.getDeviceTheme(device_type, version) }]}>
            <Text size={12} tone={isOnline ? "onColor" : "textSub"}>
              {Utils.deviceStatusText(brief.status)}
            </Text>
          </View>
        </View>
      </View>
    </>
  );
}

const useStyles = themed((color) => ({
  box: { minHeight: rem(114.5), justifyContent: "center" },
  pill: {
    marginLeft: "auto",
    paddingHorizontal: rem(10),
    paddingVertical: rem(3),
    borderRadius: rem(12),
    backgroundColor: color.fill,
  },
}));
