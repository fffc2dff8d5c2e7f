// A failure is logged without its text, which may quote a code or a token.
import { message, OS, systemAlert } from "@/common";
import { appleSignIn } from "@/platform/appleSignIn";
import { randomToken } from "@/platform/random";
import { wechat } from "@/platform/wechat";
import { requestAppleGrant, requestWechatGrant } from "./grants";

/** Signs in as the user of WeChat on this phone. */
export async function wechatAuth(): Promise<void> {
  try {
    // Without the app, WeChat's kit on iOS offers a sign-in page of its own.
    if (!(await wechat.isInstalled()) && OS === "android") return systemAlert("未检测到微信");
    const state = randomToken();
    const answer = await wechat.authorize("snsapi_userinfo", state);
    if (answer.errCode !== 0) return;
    // Without a state nobody can tell whose answer this is; uncured, the kit on Android loses it (plugins/withWechat.js).
    if (!answer.state) message("微信登录暂不可用，请用手机号登录");
    else if (answer.state === state && answer.code) await requestWechatGrant(answer.code);
  } catch {
    console.warn("[sign-in]: WeChat gave no authorisation");
  }
}

/** Signs in with the Apple ID of this phone. */
export async function beginAppleAuth(): Promise<void> {
  try {
    const authorization = await appleSignIn.authorize();
    if (!authorization) return;
    const state = await appleSignIn.credentialState(authorization.user);
    if (state !== "authorized") message(`user ID was ${state}`);
    else if (authorization.realUserStatus !== "unsupported") await requestAppleGrant(authorization);
  } catch {
    console.warn("[sign-in]: Apple gave no authorisation");
  }
}
