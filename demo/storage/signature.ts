// The storage's request signature (version 4), worked out with Node's own crypto and none of the app's code.
import { createHash, createHmac } from "node:crypto";
import type { IncomingHttpHeaders } from "node:http";

const BUCKET = "tavro-image";
const AUTHORIZATION =
  /^OSS4-HMAC-SHA256 Credential=([^/]+)\/(\d{8}\/demo-1\/oss\/aliyun_v4_request),\s*Signature=(\w+)$/;

const encodeStrictly = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

const hmac = (key: Buffer, text: string) => createHmac("sha256", key).update(text).digest();

export function readAuthorization(header = "") {
  const [, keyId = "", scope = "", signature = ""] = AUTHORIZATION.exec(header) ?? [];
  return { keyId, scope, signature };
}

export function signatureOfUpload(key: string, headers: IncomingHttpHeaders, scope: string, secret: string) {
  const signedHeaders = Object.keys(headers).filter((name) => /^(content-type$|content-md5$|x-oss-)/.test(name));
  const canonicalRequest = [
    "PUT",
    `/${BUCKET}/${key.split("/").map(encodeStrictly).join("/")}`,
    "",
    ...signedHeaders.sort().map((name) => `${name}:${String(headers[name]).trim()}`),
    "",
    "",
    headers["x-oss-content-sha256"],
  ].join("\n");
  const digest = createHash("sha256").update(canonicalRequest).digest("hex");
  const signingKey = scope.split("/").reduce(hmac, Buffer.from(`aliyun_v4${secret}`));
  return hmac(signingKey, ["OSS4-HMAC-SHA256", headers["x-oss-date"], scope, digest].join("\n")).toString("hex");
}
