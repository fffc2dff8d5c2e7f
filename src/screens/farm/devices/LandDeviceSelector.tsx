import { useParams } from "@/common";
import { DeviceBindPicker } from "./DeviceBindPicker";
import { BOUND, bindToLand, fetchDevices, UNBOUND } from "./requests";

const ON_NO_LAND = { show_farm_condition: BOUND, show_land_condition: UNBOUND };

/** Adds a farm's devices that are on no land yet to one. */
export function LandDeviceSelector() {
  const { farm_id, land_parcel_id = "", callback } = useParams("LandDeviceSelector");
  return (
    <DeviceBindPicker
      getDevice={(page_no, device_type) => fetchDevices(page_no, { farm_id, device_type, ...ON_NO_LAND })}
      bindDevice={(devices) => bindToLand(land_parcel_id, devices)}
      onBound={callback}
    />
  );
}
