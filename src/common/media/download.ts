import { download, saveToAlbum } from "@/platform/media/album";
import type { DownloadProgress, ResultRecord } from "@/records";
import { read } from "../request/read";
import { transformToSafeURL } from "../utils/addresses";

const SAVED_TYPES = ["jpg", "png", "jpeg", "gif", "mp4", "avi"];

type Listener = (progress: DownloadProgress) => void;

function objectionTo(name: string): ResultRecord<never> | undefined {
  const [baseName, type] = name.split(".");
  if (!name) return { code: -2, msg: "下载文件名为空" };
  if (!type) return { code: -3, msg: "缺少文件后缀" };
  if (!SAVED_TYPES.includes(type)) return { code: -4, msg: "文件类型不正确" };
  return baseName ? undefined : { code: -5, msg: "文件名缺失" };
}

function inTenths(onBegin?: Listener, onProgress?: Listener): Listener {
  let told: number | undefined;
  return (progress) => {
    if (told === undefined) onBegin?.({ ...progress, bytesWritten: 0 });
    told ??= 0;
    const tenths = Math.floor((progress.bytesWritten * 10) / progress.contentLength);
    if (tenths <= told) return;
    told = tenths;
    onProgress?.(progress);
  };
}

/** Saves a picture or video from the web into the photo library, and asks for the permission if it is missing. */
export async function downloadFile(
  address: unknown,
  onBegin?: Listener,
  onProgress?: Listener,
): Promise<ResultRecord<never>> {
  if (typeof address !== "string" || !/^http.*\//.test(address)) return { code: -1, msg: "非法下载地址" };
  const name = address.slice(address.lastIndexOf("/") + 1);
  const objection = objectionTo(name);
  if (objection) return objection;

  // Phones fetch nothing over plain http, by which the server may name its files.
  const url = transformToSafeURL(address) ?? address;
  const path = await download(url, name, inTenths(onBegin, onProgress)).catch(() => undefined);
  if (path === undefined) return { code: -8, msg: "下载出错" };
  if (path === null) return { code: -6, msg: "下载失败" };

  try {
    return (await saveToAlbum(path, name)) ? { code: 200, msg: "保存成功" } : { code: -7, msg: "应用没有存储授权" };
  } catch {
    return { code: -7, msg: "保存失败" };
  }
}

/** `downloadFile` under the busy cover; it tells the user how it ended. */
export const downloadAndTell = (address: string) =>
  read(downloadFile(address), { cover: "正在下载...", success: "下载成功!" });
