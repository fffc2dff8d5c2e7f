import { useParams } from "@/common";
import { DeviceBindPicker } from "./DeviceBindPicker";
import { bindToFarm, fetchDevices, UNBOUND } from "./requests";

/** Adds the user's own devices that are in no farm yet to one. */
export function BindDeviceToFarm() {
  const { farm_id, refreshDeviceStat } = useParams("BindDeviceToFarm");
  return (
    <DeviceBindPicker
      getDevice={(page_no, device_type) =>
        fetchDevices(page_no, { owner: 1, device_type, show_farm_condition: UNBOUND })
      }
      bindDevice={(devices) => bindToFarm(farm_id, devices)}
      onBound={refreshDeviceStat}
    />
  );
}
