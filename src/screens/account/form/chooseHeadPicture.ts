import { Constants, showActionSheet, toast, Utils } from "@/common";

/** Offers the camera and the album, and hands on the local path of the cropped picture. */
export function chooseHeadPicture(onChosen: (path: string) => unknown): void {
  const sources = Constants.photo.map((title) => ({ title }));
  showActionSheet(sources, { title: "取消" }, async (index) => {
    const picked = await (index === 0 ? Utils.openCamera : Utils.openPicker)({ cropping: true });
    if (picked.code === 200) onChosen(picked.data.path);
    else if (picked.code !== 300) toast(`获取图片失败：${picked.msg}`);
  });
}
