// What can be done with a collected photo: look at it, keep it and, if it is a panorama, share it.
import {
  Constants,
  createPanoramaShare,
  downloadAndTell,
  navigate,
  panoramaSharePage,
  shareToWechat,
  showActionSheet,
  toast,
  Utils,
  wechatThumbnail,
  write,
} from "@/common";
import type { CollectDataRecord, CollectTarget } from "@/records";

const takesPanoramas = (target: CollectTarget) => target.device_type === Constants.RX1;

export function goImageViewer(target: CollectTarget, photo: string): void {
  if (takesPanoramas(target)) navigate("PanoramaViewerModal", { photo_url: photo });
  else navigate("ImageViewerModal", { img: photo });
}

export function showPhotoActions(target: CollectTarget, record: CollectDataRecord, photo: string): void {
  const shares = [
    { title: "分享给朋友", run: () => sharePanorama(target, record, photo, 0) },
    { title: "分享到朋友圈", run: () => sharePanorama(target, record, photo, 1) },
  ];
  const actions = [{ title: "下载", run: () => downloadAndTell(photo) }, ...(takesPanoramas(target) ? shares : [])];
  showActionSheet(actions, { title: "取消" }, (_, { run }) => run());
}

async function sharePanorama(target: CollectTarget, record: CollectDataRecord, photo: string, scene: 0 | 1) {
  const { device_id, device_type, device_name } = target;
  if (!device_id) return toast("设备id或类型为空");

  const made = await write(createPanoramaShare({ device_id, device_type }, record[Constants.TIME]));
  if (!made) return;
  if (!made.data) return toast("分享id为空");

  await shareToWechat({
    title: [device_name, Utils.getDeviceTypeName(device_type)].filter(Boolean).join("·"),
    ...panoramaSharePage(made.data),
    thumbImageUrl: wechatThumbnail(photo),
    scene,
  });
}
