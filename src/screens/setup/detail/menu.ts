import type { PictureKey } from "@/assets";
import { Constants, navigate, parseJson, parseList, request, rowsOf, write } from "@/common";
import { deviceName } from "@/components";
import type { DeviceBasePropertyRecord } from "@/records";

const { CONTROLLER, GATEWAY, KV1, KV2, PW1, SNARE4, TV, VESK, Z1 } = Constants;

type Device = DeviceBasePropertyRecord;

/** Lays what another screen has saved over the page's record. */
export type Merge = (patch: Partial<Device>) => void;

interface MenuEntry {
  title: string;
  icon: PictureKey;
  /** Always, unless given. */
  shown?: (viewed: { type: number; version?: number; isAdmin: boolean }) => boolean;
  open: (device: Device, merge: Merge) => unknown;
}

const MENU: MenuEntry[] = [
  {
    title: "设备预警",
    icon: "DeviceMenuWarning",
    shown: ({ type }) => ![PW1, GATEWAY, CONTROLLER].includes(type),
    open: ({ device_id, device_type }) => navigate("DeviceForewarningList", { device_id, device_type }),
  },
  {
    title: "重析地址",
    icon: "DeviceMenuAddress",
    open: ({ device_id, device_type }) =>
      write(request("reParseAddress", { path: [device_id, device_type] }), { message: "重析成功" }),
  },
  {
    title: "二维码",
    icon: "DeviceMenuQR",
    open: ({ qrcode_path, device_id }) =>
      navigate("QRCode", { data: { qrcodePath: qrcode_path ?? undefined, deviceId: device_id } }),
  },
  {
    title: "安装相片",
    icon: "DeviceMenuPhoto",
    open: (device, merge) =>
      navigate("DeviceLocationScene", {
        imgList: photosOf(device.environment_location_image),
        deviceID: device.device_id,
        deviceType: device.device_type,
        callback: (environment_location_image) => merge({ environment_location_image }),
      }),
  },
  {
    title: "设备检测",
    icon: "DeviceMenuTest",
    shown: ({ type }) => ![KV1, KV2, PW1, SNARE4, TV, VESK, CONTROLLER].includes(type),
    open: (device) => navigate("DeviceMeasuring", { device }),
  },
  {
    title: "WIFI配置",
    icon: "DeviceMenuWifi",
    shown: ({ type, version }) => (type === GATEWAY && version === 2) || type === Z1 || type === CONTROLLER,
    open: () => navigate("EsptouchConfig"),
  },
  {
    title: "设备授权",
    icon: "DeviceMenuAuth",
    open: (device) => {
      const { device_id, device_type } = device;
      navigate("DeviceAuthManager", { device_id, device_type, name: deviceName(device) });
    },
  },
  {
    title: "设备位置",
    icon: "DeviceMenuPosition",
    open: (device, merge) => {
      const { device_id, device_type, version, location_longitude: lng, location_latitude: lat } = device;
      navigate("MapLocation", {
        title: deviceName(device),
        editable: true,
        latlng: lng == null || lat == null ? undefined : { lng, lat },
        info: { device_id, device_type, version },
        callback: (location_longitude, location_latitude) => merge({ location_longitude, location_latitude }),
      });
    },
  },
  {
    title: "设备日志",
    icon: "DeviceMenuLog",
    open: (device) => navigate("DeviceLog", { deviceID: device.device_id, deviceName: deviceName(device) }),
  },
  {
    title: "平台状态",
    icon: "DeviceMenuPlatform",
    shown: ({ isAdmin }) => isAdmin,
    open: ({ device_id, device_type, platform_status, start_qa_time, qa_time_period }, merge) =>
      navigate("PlatformStatusManage", {
        device_id,
        device_type,
        platform_status,
        start_qa_time,
        qa_time_period,
        callback: merge,
      }),
  },
];

/** The entries for a device's type and version. */
export const menuOf = ({ device_type: type, version }: Pick<Device, "device_type" | "version">, isAdmin: boolean) =>
  MENU.filter(({ shown }) => shown?.({ type, version, isAdmin }) ?? true);

/** Only a JSON list counts: any other text is no address. */
export const photosOf = (stored?: string | null) => parseList(rowsOf(parseJson(stored)));
