import { useState } from "react";
import { emit, message, type ParamsOf, request, toast, useAppEvent, usePagedList, withLoading } from "@/common";
import type { DeviceRecord } from "@/records";

const PAGE_SIZE = 20;

/** The devices of one group of the overview, page by page: they can be searched and deleted, and follow a rename. */
export function useDevicesOfGroup({ device_type, deviceIdList, farm_id, land_id }: ParamsOf<"DeviceList">["data"]) {
  const [name, setName] = useState("");
  const devices = usePagedList<DeviceRecord>(
    (page_no) =>
      request("POST", "getDeviceListViaType", {
        path: [device_type, "list"],
        query: { page_no, page_size: PAGE_SIZE, farm_id, land_id, name },
        body: deviceIdList,
      }),
    { query: name, keyOf: (device) => device.device_id },
  );
  useAppEvent("updateDeviceList", ({ device_id, patch }) => devices.update(device_id, patch));

  const search = (text: string) => (text === name ? devices.reload() : setName(text));

  const delDevice = async (device: DeviceRecord) => {
    const path = [device.device_id, device.device_type];
    const { code, msg } = await withLoading(request("DELETE", "unBindDeviceFromUser", { path }));
    if (code !== 200) return toast(msg);
    message("删除成功！");
    devices.remove(device.device_id);
    emit("refresh_device_manager");
  };

  return { devices, search, delDevice };
}
