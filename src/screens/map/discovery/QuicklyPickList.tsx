import { memo, useRef } from "react";
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from "react-native";
import { openIfAllowed, rem, space, Utils, windowWidth } from "@/common";
import { ShadowBox } from "@/components";
import type { DevicePointRecord } from "@/records";
import { DeviceSummary } from "../cards/DeviceSummary";
import { useDeviceBrief } from "../cards/useDeviceBrief";

const GAP = space.l;
const ROW_WIDTH = rem(300);
const PITCH = GAP + ROW_WIDTH;
const CENTRE_LINE = windowWidth / 2 - GAP;

interface QuicklyPickListProps {
  devices: DevicePointRecord[];
  /** Another device has come under the middle of the screen. */
  onItemChange: (device: DevicePointRecord) => void;
}

/** The devices in view, side by side. Each row asks for itself, so only those near the screen are rendered. */
export function QuicklyPickList({ devices, onItemChange }: QuicklyPickListProps) {
  const reportedID = useRef<string>(undefined);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const device = devices[Math.ceil((nativeEvent.contentOffset.x + CENTRE_LINE) / PITCH) - 1];
    if (!device || device.device_id === reportedID.current) return;
    reportedID.current = device.device_id;
    onItemChange(device);
  };

  return (
    <FlatList
      horizontal
      role="group"
      aria-label="附近的设备"
      data={devices}
      keyExtractor={(device) => device.device_id}
      renderItem={({ item }) => <QuicklyPickItem device={item} />}
      getItemLayout={(_, index) => ({ index, length: PITCH, offset: PITCH * index })}
      initialNumToRender={3}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onScroll={followScroll}
      contentContainerStyle={styles.rows}
    />
  );
}

const QuicklyPickItem = memo(function QuicklyPickItem({ device }: { device: DevicePointRecord }) {
  const { data, loading } = useDeviceBrief(device);
  const type = device.device_type;
  return (
    <ShadowBox shadow="raised" style={styles.row}>
      <DeviceSummary
        type={type}
        brief={data}
        withPhoto={Utils.isDeviceHasCamera(type)}
        loading={loading}
        onPress={() => openIfAllowed(device, data?.owner, loading)}
      />
    </ShadowBox>
  );
});

const styles = StyleSheet.create({
  rows: { paddingRight: GAP, paddingBottom: GAP },
  row: { width: ROW_WIDTH, marginLeft: GAP },
});
