import type { StsRecord, UploadProgress } from "@/records";
import { contentOf } from "../media/pickedFiles";
import { watchSilence } from "../timeLimit";
import { type SignedUpload, signUpload } from "./signature";

const RETRIES = 3;
const WHOLE_TRANSFER = 86_400_000;
const NO_ANSWER = 0;

const CONTENT_TYPES: Partial<Record<string, string>> = {
  jpg: "image/jpeg",
  jpeg: "image/jpeg",
  png: "image/png",
  gif: "image/gif",
  webp: "image/webp",
  heic: "image/heic",
  mp4: "video/mp4",
  mov: "video/quicktime",
  webm: "video/webm",
};

type OnProgress = (progress: UploadProgress) => void;

/** Answers the HTTP status. It is XMLHttpRequest because `fetch` reports no progress. */
function send({ url, headers }: SignedUpload, body: Blob, onProgress?: OnProgress): Promise<number> {
  return new Promise((resolve) => {
    const transfer = new XMLHttpRequest();
    transfer.open("PUT", url);
    for (const [name, value] of Object.entries(headers)) transfer.setRequestHeader(name, value);
    transfer.timeout = WHOLE_TRANSFER;

    const watch = watchSilence(() => transfer.abort());
    transfer.upload.onprogress = ({ loaded, total }) => {
      watch.heard();
      if (total > 0) onProgress?.({ currentSize: loaded, totalSize: total });
    };
    transfer.onloadend = () => {
      watch.stop();
      resolve(transfer.status);
    };
    transfer.send(body);
  });
}

/** Stores a picked file under a key and answers its address; throws a text for the user when that fails. */
export async function putObject(
  key: string,
  path: string,
  credentials: StsRecord,
  now: () => number,
  onProgress?: OnProgress,
) {
  const contentType = CONTENT_TYPES[key.slice(key.lastIndexOf(".") + 1).toLowerCase()] ?? "application/octet-stream";
  const body = contentOf(path);

  for (let retries = 0; ; retries++) {
    const upload = signUpload(key, contentType, credentials, now());
    const status = await send(upload, body, onProgress);
    if (status === 200) return upload.url;
    const mayPass = status === NO_ANSWER || status >= 500;
    if (!mayPass || retries === RETRIES)
      throw new Error(status === NO_ANSWER ? "上传失败，请检查网络" : `上传失败，错误码: ${status}`);
  }
}
