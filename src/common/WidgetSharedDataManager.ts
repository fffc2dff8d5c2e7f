import { hasWidget, writeWidgetFile } from "@/platform/widgetFiles";
import { CONTROLLER, GATEWAY, TV } from "./constants/devices";
import { fetchDataTypes } from "./device/dictionaries";
import { message } from "./feedback";
import { heldTokens } from "./request/AuthManager";
import { request } from "./request/request";
import { rowsOf } from "./utils/values";

const DEVICE_FILE = "deviceList.json";

/** These collect nothing that the widget could show. */
const LEFT_OUT = [CONTROLLER, TV, GATEWAY];

/** A large account has a hundred pages, which must leave the line to the screen in use. */
const PAGES_AT_A_TIME = 3;

const DEVICE_QUERY = {
  page_size: 100,
  owner: 3,
  include_latest_data: 2,
  include_device_summary_device_data_type: 2,
  include_device_data_type: 2,
  include_gateway: 2,
  order_file: 1,
};

async function fetchDevicePage(page_no: number) {
  const query = { page_no, ...DEVICE_QUERY };
  const { code, data } = await request("getDevicesWithCondition", { query });
  return code === 200 ? data : null;
}

async function fetchDevicePages(isWanted: () => boolean) {
  const pages = [await fetchDevicePage(0)];
  const count = pages[0]?.total_page ?? 1;
  while (pages.length < count && isWanted()) {
    const length = Math.min(PAGES_AT_A_TIME, Math.ceil(count) - pages.length);
    pages.push(...(await Promise.all(Array.from({ length }, (_, index) => fetchDevicePage(pages.length + index)))));
  }
  return pages;
}

async function syncDevices() {
  // The devices of a user who leaves meanwhile must not return to the home screen.
  const { session } = heldTokens();
  const isWanted = () => heldTokens().session === session;
  const devices = (await fetchDevicePages(isWanted))
    .flatMap((page) => rowsOf(page?.data_list))
    .filter((device) => !LEFT_OUT.includes(Number(device.device_type)))
    .map((device) => ({
      deviceID: String(device.device_id),
      deviceType: String(device.device_type),
      deviceName: device.name,
    }));
  if (isWanted()) write(DEVICE_FILE, devices);
}

function write(name: string, content: object): void {
  const outcome = writeWidgetFile(name, JSON.stringify(content));
  if (outcome === "noFolder") message("获取group路径失败");
  if (outcome === "failed") message("写入失败");
}

/** Writes the two files that the home-screen widget reads: the data types and the user's devices. */
async function widgetSync(): Promise<void> {
  if (!hasWidget) return;
  await Promise.all([
    fetchDataTypes().then((dataTypes) => write("collectDataType.json", dataTypes ?? {})),
    syncDevices(),
  ]);
}

/** Takes the devices of a user who has left off the home screen. */
function forgetDevices(): void {
  writeWidgetFile(DEVICE_FILE, "[]");
}

export const WidgetSharedDataManager = { hasWidget, widgetSync, forgetDevices };
