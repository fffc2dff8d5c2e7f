import { copyText } from "@/platform/clipboard";
import { type WechatWebpageShare, wechat } from "@/platform/wechat";
import { success, systemAlert, toast } from "./feedback";

export type { WechatWebpageShare };

/** The address under which the storage gives a picture as the small square of a share card. */
export const wechatThumbnail = (picture: string) =>
  `${picture}${picture.includes("?") ? "&" : "?"}x-oss-process=image/resize,m_fixed,h_100,w_100`;

async function copyLink(url: string) {
  if (await copyText(url)) success("链接已复制");
  else toast("复制失败");
}

/** Hands a web page to WeChat; where there is no WeChat to reach, it offers the link for copying. */
export async function shareToWechat(page: WechatWebpageShare): Promise<void> {
  const outcome = await wechat.shareWebpage(page);
  if (outcome === "failed") toast("未能分享到微信");
  if (outcome === "phoneOnly")
    systemAlert("浏览器中无法打开微信", `可以复制链接，再发给微信好友。\n${page.webpageUrl}`, [
      { text: "取消", style: "cancel" },
      { text: "复制链接", onPress: () => void copyLink(page.webpageUrl) },
    ]);
}
