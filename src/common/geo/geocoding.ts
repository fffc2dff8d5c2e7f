import { settings } from "@/platform/settings";
import { withTimeLimit } from "@/platform/timeLimit";
import type { ResultRecord } from "@/records";
import { below, type Query, withQuery } from "../request/address";
import { inPlainWords, resultOfFailure, TIMED_OUT } from "../request/result";

interface GeocoderAnswer {
  status?: number | string;
  result?: {
    /** BD-09. */
    location?: { lat: number; lng: number };
    formatted_address?: string;
  };
}

const FRAMES = ["bd09ll", "wgs84ll", "gcj02ll"];
const TIME_LIMIT = 20_000;

/** A plain request: the geocoder is not ours and gets no token. */
function askGeocoder(query: Query, refusal: string): Promise<ResultRecord<GeocoderAnswer>> {
  const base = below(settings.geocoder, "geocoder/v2/");
  return withTimeLimit(TIME_LIMIT, async (signal) => {
    try {
      const url = withQuery(base, { ...query, output: "json", ak: settings.geocoderKey });
      const answer: GeocoderAnswer = await (await fetch(url, { signal })).json();
      return String(answer.status) === "0" ? { code: 200, data: answer } : { code: 401, msg: refusal };
    } catch (failure) {
      const { msg } = signal.aborted ? TIMED_OUT : inPlainWords(await resultOfFailure(failure));
      return { code: 400, msg };
    }
  });
}

/** Looks an address up; `data.result.location` is its position in BD-09. */
export const parseAddress = (address: string) => askGeocoder({ address }, "地址查询失败");

/** Looks up the address of a position whose frame is 0 BD-09, 1 WGS-84 or 2 GCJ-02. */
export async function parseCoord(
  longitude: number | string,
  latitude: number | string,
  frame: number,
): Promise<ResultRecord<GeocoderAnswer["result"]>> {
  const query = { location: [latitude, longitude], coordtype: FRAMES[frame] ?? FRAMES[0] };
  const { data, ...outcome } = await askGeocoder(query, "坐标转换地址失败");
  return data ? { ...outcome, data: data.result } : outcome;
}
