import {
  address,
  Constants,
  createPanoramaShare,
  daySpan,
  type ParamsOf,
  panoramaSharePage,
  request,
  shareToWechat,
  toast,
  Utils,
  wechatThumbnail,
  write,
} from "@/common";
import type { DeviceRef, SensorLatestRecord } from "@/records";
import type { Period } from "./period";

export const PANORAMA = "全景图片";
export const DATA = "采集数据";

export interface ShareChoice {
  content: typeof PANORAMA | typeof DATA;
  period: Period;
  sensor?: SensorLatestRecord;
  /** The device's latest photo, for the card. */
  photo?: string;
}

/** Of these devices the data of one sensor is shared. */
export const sharesBySensor = (deviceType: number) =>
  [Constants.BATTERY_NODE, Constants.POWERED_NODE, Constants.Z1].includes(deviceType);

const createDataShare = ({ device_id, device_type }: DeviceRef, { period, sensor }: ShareChoice) =>
  request("getDeviceShareID2", {
    path: [device_id, device_type],
    query: { ...daySpan(period.begin, period.end), sensor_version: sensor?.sensor_id },
    body: {},
  });

const dataSharePage = (id: string, deviceType: number, sensor?: SensorLatestRecord) => ({
  description: sharesBySensor(deviceType)
    ? `${sensor?.sensor_name ?? ""} 传感器实时数据分享`.trim()
    : "实时分享设备信息",
  webpageUrl: address("shareNormalDevice", [], { id }),
});

/** Has the server make a page of what was chosen, and hands that to WeChat. */
export async function shareDevice(params: ParamsOf<"ShareConfig">, choice: ShareChoice): Promise<void> {
  const { deviceID, deviceType, deviceName, whereToShare } = params;
  const device = { device_id: deviceID, device_type: deviceType };
  const isPanorama = choice.content === PANORAMA;

  const made = await write(isPanorama ? createPanoramaShare(device) : createDataShare(device, choice));
  if (!made) return;
  if (!made.data) return toast("分享id为空");

  const { description, webpageUrl } = isPanorama
    ? panoramaSharePage(made.data)
    : dataSharePage(made.data, deviceType, choice.sensor);
  await shareToWechat({
    title: `${deviceName || "未命名设备"}·${Utils.getDeviceTypeName(deviceType)}`,
    webpageUrl,
    ...(choice.photo && { thumbImageUrl: wechatThumbnail(choice.photo) }),
    ...(whereToShare === "timeline" ? { scene: 1 } : { scene: 0, description }),
  });
}
