import { settings } from "@/platform/settings";

const LOOPBACK = /^(localhost|127(\.\d+){3}|\[::1\])$/;

function parse(address: string): URL | null {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

/** Whether a value is a whole http or https address: the only kind that the app opens on somebody else's word. */
export function isWebAddress(value: unknown): value is string {
  return typeof value === "string" && /^https?:\/\//i.test(value) && parse(value) !== null;
}

/** Whether a value may pass as an id from a link, a push or a label: up to 128 letters, digits, "-" and "_". */
export function isPlainId(value: unknown): value is string | number {
  return (typeof value === "string" || typeof value === "number") && /^[\w-]{1,128}$/.test(String(value));
}

/** The address of a server that is sent passwords: https, unless it is this very machine in a development build. */
export function secureServerAddress(address: string): string {
  const local = __DEV__ && LOOPBACK.test(parse(address)?.hostname ?? "");
  return local ? address : `https://${address.replace(/^\w+:\/\//, "")}`;
}

/** A development service speaks plain http, on this machine or beside the phone. */
function isDevelopmentHost({ hostname }: URL): boolean {
  return (
    LOOPBACK.test(hostname) || (settings.service.startsWith("http:") && hostname === parse(settings.service)?.hostname)
  );
}

/** Whether a value is an https address, or a plain one of a development service. */
export function isSecureAddress(value: unknown): value is string {
  const url = isWebAddress(value) ? parse(value) : null;
  return url !== null && (url.protocol === "https:" || isDevelopmentHost(url));
}

/** The address with https as its scheme; null for an empty one. Files on the phone itself are left alone. */
export function transformToSafeURL(address: unknown): string | null {
  if (typeof address !== "string" || !address.trim()) return null;
  const trimmed = address.trim();
  if (isLocalFile(trimmed) || trimmed.startsWith("https:")) return address;
  const url = parse(trimmed);
  if (url?.protocol === "http:" && isDevelopmentHost(url)) return trimmed;
  return `https:${trimmed.slice(trimmed.indexOf(":") + 1)}`;
}

const isLocalFile = (address: string) => /^(file|content|blob|data):/.test(address);

/** The address under which the storage gives a picture in this size in pixels; `safe` forces https. */
export function resizeAliyunPicture(
  address: string | null | undefined,
  safe = false,
  width?: number,
  height?: number,
): string | null {
  if (!address || typeof address !== "string") return null;
  if (isLocalFile(address)) return address;
  const sizes = [width && `w_${Math.floor(width)}`, height && `h_${Math.floor(height)}`];
  // The storage's own syntax: its slash and commas stay unencoded.
  const process = ["image/resize", ...sizes.filter(Boolean)].join(",");
  const resized = `${address}${address.includes("?") ? "&" : "?"}x-oss-process=${process}`;
  return safe ? transformToSafeURL(resized) : resized;
}
