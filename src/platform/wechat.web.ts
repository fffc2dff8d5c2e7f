import { reportToOutbox } from "./outbox";
import type { WechatKit } from "./wechat";

export const wechat: WechatKit = {
  register: async () => {},
  isInstalled: async () => false,
  authorize: () => Promise.reject(new Error("a browser cannot reach WeChat")),

  async shareWebpage(page) {
    const code = await reportToOutbox("wechat_share", page);
    return code && code !== 200 ? "failed" : "phoneOnly";
  },
};
