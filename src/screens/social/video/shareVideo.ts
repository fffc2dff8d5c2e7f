import { address, navigate, shareToWechat, type WechatWebpageShare } from "@/common";
import { settings } from "@/platform/settings";

const SCENES = ["wx_friend", "wx_timeline"];

function videoShare(videoPath: string, poster: string | undefined, scene: number): WechatWebpageShare {
  return {
    title: "设备视频分享 · 澄垄认证 优选品质",
    description: settings.slogan,
    // The share page reads the address as it stands, unescaped.
    webpageUrl: `${address("shareVideoURL")}?src=${videoPath}`,
    thumbImageUrl: poster
      ? `${poster}?x-oss-process=image/resize,w_100,h_100`
      : `${videoPath}?x-oss-process=video/snapshot,t_1000,m_fast,w_100,h_100`,
    scene,
  };
}

export function showShareMenu(videoPath: string, poster?: string) {
  const onSelect = (key: string) => shareToWechat(videoShare(videoPath, poster, SCENES.indexOf(key)));
  navigate("ShareMenu", { options: { menuItems: SCENES, onSelect } });
}
