// The object storage's header signature, version 4: HMAC-SHA256 over a canonical form of the request.
import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import type { StsRecord } from "@/records";
import { settings } from "../settings";

const ALGORITHM = "OSS4-HMAC-SHA256";
const UNSIGNED = "UNSIGNED-PAYLOAD";

export interface SignedUpload {
  url: string;
  headers: Record<string, string>;
}

const encodeStrictly = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

const keyedHash = (key: Uint8Array, text: string): Uint8Array => hmac(sha256, key, utf8ToBytes(text));

/** Where to PUT an object, and the headers that allow it at `now`, give or take a quarter of an hour. */
export function signUpload(key: string, contentType: string, credentials: StsRecord, now: number): SignedUpload {
  const path = key.split("/").map(encodeStrictly).join("/");
  const time = new Date(now).toISOString().replace(/[-:]|\.\d{3}/g, "");
  const scope = [time.slice(0, 8), settings.bucketRegion, "oss", "aliyun_v4_request"];
  // The signature needs them in alphabetical order.
  const headers = {
    "content-type": contentType,
    "x-oss-content-sha256": UNSIGNED,
    "x-oss-date": time,
    "x-oss-security-token": credentials.security_token,
  };

  const headerBlock = Object.entries(headers).map(([name, value]) => `${name}:${value}\n`);
  const [query, furtherHeaders] = ["", ""];
  const request = ["PUT", `/${settings.bucketName}/${path}`, query, headerBlock.join(""), furtherHeaders, UNSIGNED];
  const digest = bytesToHex(sha256(utf8ToBytes(request.join("\n"))));
  const signingKey = scope.reduce<Uint8Array>(keyedHash, utf8ToBytes(`aliyun_v4${credentials.access_key_secret}`));
  const signature = bytesToHex(keyedHash(signingKey, [ALGORITHM, time, scope.join("/"), digest].join("\n")));

  const credential = [credentials.access_key_id, ...scope].join("/");
  return {
    url: `${settings.bucket}/${path}`,
    headers: { ...headers, authorization: `${ALGORITHM} Credential=${credential},Signature=${signature}` },
  };
}
