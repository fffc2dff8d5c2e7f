import { settings } from "../settings";

const STREAM = /^(\w+):\/\/([^?]+?)(?:\.flv|\.m3u8)?(\?.*)?$/;

/** Neither browsers nor iPhones play RTMP. This is the web address under which the same stream comes in that format. */
export function pullAddress(address: string, format: "flv" | "m3u8"): string {
  const [, scheme, stream, query = ""] = STREAM.exec(address) ?? [];
  if (!scheme || !stream) return address;
  const pattern = scheme.startsWith("rtmp") ? settings.livePull : `${scheme}://{stream}.{format}`;
  return pattern.replace("{format}", format).replace("{stream}", () => stream) + query;
}
