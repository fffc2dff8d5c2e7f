import { StyleSheet, View } from "react-native";
import { Constants, space } from "@/common";
import { BatteryReading, GuardedSwitch, SignalReading, StateTag, SwipeRow } from "@/components";
import type { GroupMemberRecord } from "@/records";
import { DeviceTile } from "../DeviceTile";

const { OPEN, OPENING, CLOSING } = Constants.SWITCH_STATUS_CODE;

interface GroupDeviceRowProps {
  info: GroupMemberRecord;
  onSwitch: (on: boolean) => unknown;
  onDelete: () => unknown;
}

export function GroupDeviceRow({ info, onSwitch, onDelete }: GroupDeviceRowProps) {
  const { control_status: state } = info;
  const name = info.name || info.device_id || "设备";
  const online = info.status === "online";

  return (
    <SwipeRow card icon="GarbageDelete" label={name} onDelete={onDelete}>
      <DeviceTile
        info={info}
        title={name}
        detail={
          <View style={styles.readings}>
            <SignalReading info={info} carrier={info.service_operator} />
            <BatteryReading info={info} />
            {!online && <StateTag status={info.status} />}
          </View>
        }
      >
        <GuardedSwitch
          // A reused switch would slide from where the row before had it, as if the device had just been switched.
          key={info.device_id}
          label={name}
          checked={state === OPEN || state === OPENING}
          loading={state === OPENING || state === CLOSING}
          disabled={!online}
          onSwitch={onSwitch}
        />
      </DeviceTile>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  readings: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: space.m },
});
