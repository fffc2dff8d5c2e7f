// What can be done with a collected photo: look at it, keep it and, if it is a panorama, share it.
import {
  address,
  Constants,
  navigate,
  request,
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
  const actions = [{ title: "下载", run: () => download(photo) }, ...(takesPanoramas(target) ? shares : [])];
  showActionSheet(actions, { title: "取消" }, (_, { run }) => run());
}

const download = (photo: string) => write(Utils.downloadFile(photo), { cover: "正在下载...", success: "下载成功!" });

const createShareID = ({ device_id, device_type }: CollectTarget, record: CollectDataRecord) =>
  request<string>("POST", "getDeviceShareID", {
    path: [device_id, device_type],
    query: { collect_time: record[Constants.TIME] },
    body: {},
  });

async function sharePanorama(target: CollectTarget, record: CollectDataRecord, photo: string, scene: 0 | 1) {
  const { device_id, device_type, device_name } = target;
  if (!device_id) return toast("设备id或类型为空");

  const made = await write(createShareID(target, record));
  if (!made) return;
  if (!made.data) return toast("分享id为空");

  await shareToWechat({
    title: [device_name, Utils.getDeviceTypeName(device_type)].filter(Boolean).join("·"),
    description: "720度农场实景互动，亲身感受生长的每一个细节",
    thumbImageUrl: wechatThumbnail(photo),
    webpageUrl: address("share720URL", [], { id: made.data }),
    scene,
  });
}
