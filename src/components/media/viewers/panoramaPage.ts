import { htmlVersion } from "@/common/constants";
import { withQuery } from "@/common/request";
import { transformToSafeURL } from "@/common/utils/addresses";
import { settings } from "@/platform/settings";

/** The address of the bucket's player for panorama photos or videos. Its function `init` takes what to show. */
export const panoramaPage = (player: "panoViewer" | "panoViewer2" | "panovideo") =>
  transformToSafeURL(withQuery(`${settings.bucket}/rx1_web_player/${player}.html`, { v: htmlVersion }));
