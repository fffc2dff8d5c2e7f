import { requireOptionalNativeModule } from "expo";
import { settings } from "./settings";

export interface WechatWebpageShare {
  title: string;
  description?: string;
  webpageUrl: string;
  thumbImageUrl?: string;
  /** 0 is a chat, 1 the timeline. */
  scene: number;
}

export interface WechatAuthAnswer {
  /** 0 when the user agreed. */
  errCode: number;
  code?: string;
  state?: string;
}

export interface WechatKit {
  register(): Promise<void>;
  isInstalled(): Promise<boolean>;
  /** Switches to WeChat, which asks the user. A refusal may also come as a rejection. */
  authorize(scope: string, state: string): Promise<WechatAuthAnswer>;
  /** "phoneOnly": this platform cannot reach WeChat at all. */
  shareWebpage(page: WechatWebpageShare): Promise<"handedOver" | "phoneOnly" | "failed">;
}

async function loadRegistered() {
  // The library throws while it loads when its native half is missing.
  if (!settings.wechatAppId || !requireOptionalNativeModule("ExpoNativeWechat")) return undefined;
  const library = await import("expo-native-wechat");
  await library.registerApp({ appid: settings.wechatAppId, universalLink: `${settings.webSite.replace(/\/$/, "")}/` });
  return library;
}

let registered: ReturnType<typeof loadRegistered> | undefined;

function library() {
  registered ??= loadRegistered().catch(() => undefined);
  return registered;
}

/** The library's types promise a boolean, but it resolves the whole native event. Only a failed download has a message. */
const eventOf = (answer: unknown) => (answer ?? {}) as { success?: boolean; message?: string };

/** WeChat's client kit. In a build without an app id for it, WeChat counts as not installed. */
export const wechat: WechatKit = {
  register: async () => void (await library()),

  isInstalled: async () => Boolean(eventOf(await (await library())?.isWechatInstalled()).success),

  async authorize(scope, state) {
    const answer = await (await library())?.sendAuthRequest({ scope, state });
    if (!answer) throw new Error("this build has no WeChat kit");
    return { errCode: answer.errorCode, code: answer.data.code, state: answer.data.state };
  },

  async shareWebpage({ thumbImageUrl, ...page }) {
    const request = thumbImageUrl ? { ...page, coverUrl: thumbImageUrl } : page;
    const { success, message } = eventOf(await (await library())?.shareWebpage(request).catch(() => undefined));
    // The library gives up when the thumbnail cannot be had, but the page is worth sharing without it.
    if (message && thumbImageUrl) return wechat.shareWebpage(page);
    return success ? "handedOver" : "failed";
  },
};
