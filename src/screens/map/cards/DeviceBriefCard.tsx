import { Constants, type Loaded, Utils } from "@/common";
import { MapCard } from "@/components/map";
import type { DeviceBriefRecord } from "@/records";
import { DeviceSummary } from "./DeviceSummary";

interface DeviceBriefCardProps {
  type: number;
  brief: Loaded<DeviceBriefRecord>;
  onPress: () => void;
  onClose: () => void;
}

export function DeviceBriefCard({ type, brief, onPress, onClose }: DeviceBriefCardProps) {
  return (
    <MapCard onClose={onClose}>
      <DeviceSummary
        type={type}
        brief={brief.data}
        withPhoto={Utils.isDeviceHasCamera(type) || type === Constants.KV2}
        loading={brief.loading}
        failed={brief.error !== undefined}
        onPress={onPress}
      />
    </MapCard>
  );
}
