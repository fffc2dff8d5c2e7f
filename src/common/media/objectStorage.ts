import { cleanTempFile } from "@/platform/media/pickedFiles";
import { settings } from "@/platform/settings";
import { decryptText } from "@/platform/storage/aes";
import { putObject } from "@/platform/storage/putObject";
import type { ImageInfoRecord, StsRecord, UploadProgress } from "@/records";
import { currentUserId, setStorageCredentials, store } from "@/store";
import { below } from "../request/address";
import { request } from "../request/request";
import { fetchWithTimeout } from "../request/send";
import { serverNow } from "../socket/serverClock";
import { isWebAddress } from "../utils/addresses";
import { parseDate } from "../utils/dates";
import { messageOf } from "../utils/values";

/** Credentials that end within this many milliseconds are not used any more. */
const RENEWAL_MARGIN = 18_000;

export type UploadResult =
  { code: 200; data: string; msg?: undefined } | { code: -1 | -2; msg: string; data?: undefined };

async function readCredentials(ciphertext: string): Promise<StsRecord | null> {
  try {
    const record: StsRecord = JSON.parse(await decryptText(ciphertext, settings.credentialKey));
    return record.access_key_id && record.access_key_secret && record.security_token ? record : null;
  } catch {
    return null;
  }
}

const endOf = ({ expiration }: StsRecord) =>
  typeof expiration === "number" ? expiration : (parseDate(expiration)?.getTime() ?? 0);

async function validCredentials(): Promise<StsRecord | null> {
  const stored = store.getState().common.aliyunSTS;
  if (stored && endOf(stored) - serverNow() >= RENEWAL_MARGIN) return stored;

  const asker = currentUserId();
  const { code, data = "" } = await request("getSTS");
  const fresh = code === 200 ? await readCredentials(data) : null;
  // An answer that outlives its user must not reach the next one.
  if (!fresh || currentUserId() !== asker) return null;
  store.dispatch(setStorageCredentials(fresh));
  return fresh;
}

let lastNumber = 0;

function newKey(userID: string, path: string): string {
  lastNumber = Math.max(lastNumber + 1, Date.now() + Math.floor(Math.random() * 1000));
  return `kolmira/${userID}/${lastNumber}${/\.\w+$/.exec(path)?.[0] ?? ""}`;
}

/** Uploads a picked file: 200 brings its address and deletes the local file, a failure keeps it for another try. */
export async function uploadToAliyunOSS(
  path: string,
  onProgress?: (progress: UploadProgress) => void,
): Promise<UploadResult> {
  const userID = currentUserId();
  const credentials = await validCredentials();
  if (!credentials) return { code: -1, msg: "获取阿里云SecurityToken失败" };
  if (!userID) return { code: -2, msg: "no user id" };

  try {
    const address = await putObject(newKey(userID, path), path, credentials, serverNow, onProgress);
    cleanTempFile(path);
    // Whoever waits for the address goes on to send it, and would now do so in the next user's name.
    return currentUserId() === userID ? { code: 200, data: address } : { code: -2, msg: "" };
  } catch (failure) {
    return { code: -1, msg: messageOf(failure) };
  }
}

/** Where the storage tells a picture's facts. Others may have chosen the address, and the API may share the host. */
function factsAddress(address: unknown): string | undefined {
  // Some servers read an encoded slash as a real one, and phones leave the dots of a path unresolved.
  if (!isWebAddress(address) || /\\|%2f|%5c|\/(\.|%2e){2}/i.test(address.replace(/[?#].*/, ""))) return undefined;
  const [picture, bucket] = [new URL(address), new URL(below(settings.bucket, ""))];
  if (picture.host !== bucket.host || !picture.pathname.startsWith(bucket.pathname)) return undefined;
  return `${bucket.origin}${picture.pathname}?x-oss-process=image/info`;
}

/** Size and format of a picture in the app's bucket; null for any other address, and when the request fails. */
export async function getImageInfo(address: string | null | undefined): Promise<ImageInfoRecord | null> {
  const url = factsAddress(address);
  if (!url) return null;
  type Facts = Partial<Record<keyof ImageInfoRecord, { value: string }>>;
  const { code, data } = await fetchWithTimeout<Facts>({ url, anonymous: true });
  if (code !== 200 || !data?.ImageWidth || !data.ImageHeight) return null;

  const whole = (fact?: { value: string }) => Number.parseInt(fact?.value ?? "0", 10);
  return {
    FileSize: whole(data.FileSize),
    Format: data.Format?.value ?? "",
    ImageHeight: whole(data.ImageHeight),
    ImageWidth: whole(data.ImageWidth),
  };
}
