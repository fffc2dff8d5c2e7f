import { navigate, openDevice, usePagedList, write } from "@/common";
import { DeviceCard2, deviceName, PagedList, SwipeRow } from "@/components";
import type { DeviceRecord } from "@/records";
import { fetchDevices, keyOfDevice, unbindFromLand } from "../devices/requests";
import { AddButton, type LandTabProps } from "./tab";

/** The devices that stand on a land. */
export function LandDevicesTab({ landBrief: { land_parcel_id }, owner, farmID }: LandTabProps) {
  const devices = usePagedList((page_no) => fetchDevices(page_no, { land_id: land_parcel_id }), {
    keyOf: keyOfDevice,
    query: land_parcel_id,
  });

  const unbind = async ({ device_id }: DeviceRecord) => {
    if (await write(unbindFromLand(land_parcel_id, device_id))) devices.remove(device_id);
  };

  const goLandDeviceSelector = () =>
    navigate("LandDeviceSelector", { farm_id: farmID, land_parcel_id, callback: () => void devices.reload() });

  return (
    <>
      <AddButton title="添加设备" owner={owner} onPress={goLandDeviceSelector} />
      <PagedList
        list={devices}
        cards
        empty="此地块还没有设备"
        renderItem={(device) => (
          <SwipeRow
            card
            icon="GarbageDelete"
            label={deviceName(device)}
            onDelete={owner === 0 ? undefined : () => unbind(device)}
          >
            <DeviceCard2 info={device} onPress={() => openDevice(device)} />
          </SwipeRow>
        )}
      />
    </>
  );
}
