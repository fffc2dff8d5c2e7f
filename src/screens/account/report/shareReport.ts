import { address, shareToWechat, wechatThumbnail } from "@/common";
import { settings } from "@/platform/settings";
import { currentUserId } from "@/store";

/** What each entry of the share sheet adds to the card: the moments show no description. */
export const SHARE_TARGETS = {
  wx_friend: { scene: 0, description: "这一年，澄垄陪您成长" },
  wx_timeline: { scene: 1 },
} as const;

/** Sends the signed-in user's report to the place that a key of the share sheet names. */
export async function shareReport(key: string): Promise<void> {
  if (key !== "wx_friend" && key !== "wx_timeline") return;
  await shareToWechat({
    title: "澄垄农场·年度报告",
    webpageUrl: address("annualReportURL", [], { user_id: currentUserId() }),
    thumbImageUrl: wechatThumbnail(settings.reportThumbnail),
    ...SHARE_TARGETS[key],
  });
}
