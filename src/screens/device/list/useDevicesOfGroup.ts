import { useCallback } from "react";
import {
  emit,
  fetchDevicesOfType,
  type ParamsOf,
  unbindDevice,
  useAppEvent,
  useFilter,
  usePagedList,
  write,
} from "@/common";
import type { DeviceRecord } from "@/records";

const PAGE_SIZE = 20;

/** The devices of one group of the overview, page by page: they can be searched and deleted, and follow a rename. */
export function useDevicesOfGroup({ device_type, deviceIdList, farm_id, land_id }: ParamsOf<"DeviceList">["data"]) {
  const filter = useFilter({ name: "" });
  const group = { device_type, id_list: deviceIdList };
  const devices = usePagedList(
    (page_no) => fetchDevicesOfType(group, { page_no, page_size: PAGE_SIZE, farm_id, land_id, ...filter.value }),
    { query: filter, keyOf: (device) => device.device_id },
  );
  useAppEvent("updateDeviceList", ({ device_id, patch }) => devices.update(device_id, patch));

  const search = (text: string) => filter.choose({ name: text });

  const { remove } = devices;
  const delDevice = useCallback(
    async (device: DeviceRecord) => {
      if (!(await write(unbindDevice(device), { message: "删除成功！" }))) return;
      remove(device.device_id);
      emit("refresh_device_manager");
    },
    [remove],
  );

  return { devices, search, delDevice };
}
