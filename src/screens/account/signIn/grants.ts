import { NotificationService, navigate, OS, requestTokens, storeTokens, toast, Validations, write } from "@/common";
import type { AppleAuthorization, AppleName } from "@/platform/appleSignIn";
import { setUserAccountRemembered, setUserInfo, store } from "@/store";
import { completeSignIn } from "./completeSignIn";

type Form = Record<string, string>;

const SIGN_IN_FAILED = "登录失败，请重试";

/** The id under which pushes reach this phone. Without one the user is told, and everything else goes on. */
export async function pushIdOrWarn(): Promise<string> {
  const id = await NotificationService.getRegistrationID();
  if (!id) toast("未能获取到推送id");
  return id ?? "";
}

const pushIdSilently = async () => (await NotificationService.getRegistrationID()) ?? "";

/** Trades a credential for the user and their tokens and stores both. A failure is told and answers nothing. */
async function grant(grant_type: string, pushId: Promise<string>, formWith: (jpush_id: string) => Form) {
  const asking = pushId.then((id) => requestTokens(formWith(id), { grant_type }));
  const granted = await write(asking, { fallback: SIGN_IN_FAILED });
  if (!granted) return undefined;
  const { data } = granted;
  if (!data?.user_info?.user_id) return void toast(SIGN_IN_FAILED);
  store.dispatch(setUserInfo(data.user_info));
  await storeTokens(data);
  return { isFirstLogin: data.user_info.is_first_login === 1, openID: data.wxOpenId };
}

/** Stores the user and the tokens of a phone account, without letting them in yet. */
export const grantByPassword = (phone: string, password: string) =>
  grant("app", pushIdOrWarn(), (jpush_id) => ({
    jpush_id,
    phone,
    password,
    phone_type: OS,
    platform_type: "1",
    login_from: "1",
  }));

export async function requestPasswordGrant(phone: string, password: string): Promise<void> {
  if (!(await grantByPassword(phone, password))) return;
  if (store.getState().accountRemember.account.remembered) store.dispatch(setUserAccountRemembered(phone));
  await completeSignIn();
}

export async function requestWechatGrant(code: string): Promise<void> {
  const granted = await grant("wechat_app", pushIdSilently(), (jpush_id) => ({
    code,
    jpush_id,
    phone_type: OS,
    login_from: "1",
  }));
  if (!granted) return;
  if (!granted.isFirstLogin) await completeSignIn();
  else if (granted.openID) navigate("BindExistAccount", { authType: "wechat", openID: granted.openID });
  else toast("换取token失败");
}

/** The name that an account made through Apple starts with. A Western name ends with a blank, as the server knows it. */
function appleDisplayName(name: AppleName | null): string {
  const { nickname, givenName, middleName, familyName } = name ?? {};
  if (nickname) return nickname;
  if (!givenName) return "";
  if (Validations.china(givenName)) return (familyName ?? "") + givenName;
  return [givenName, middleName, familyName].map((part) => (part ? `${part} ` : "")).join("");
}

export async function requestAppleGrant({ user, fullName, identityToken }: AppleAuthorization): Promise<void> {
  const granted = await grant("apple_app", pushIdSilently(), (jpush_id) => ({
    identity_token: identityToken,
    apple_nick_name: appleDisplayName(fullName),
    phone_type: OS,
    jpush_id,
    apple_user_id: user,
    login_from: "1",
  }));
  if (!granted) return;
  if (granted.isFirstLogin) navigate("BindExistAccount", { authType: "apple", appleUserId: user });
  else await completeSignIn();
}
