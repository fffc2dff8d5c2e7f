import { beforeEach, expect, test, vi } from "vitest";
import { AuthManager, endSession } from "@/common";
import { ownAlerts, shownToast } from "@/common/feedback";
import { navigate } from "@/common/navigation/NavigationServices";
import { type AppleAuthorization, appleSignIn } from "@/platform/appleSignIn";
import { type WechatAuthAnswer, wechat } from "@/platform/wechat";
import { store } from "@/store";
import { control } from "../../../../tests/support/service";
import { bindIdentity } from "./binding";
import { beginAppleAuth, wechatAuth } from "./identities";

vi.mock("@/common/navigation/NavigationServices", { spy: true });

const grants = () => control.requests({ path: "/v1/auth/oauth/token" });
const signedInAs = () => store.getState().common.hasSignedIn && store.getState().userInfo.user_id;

function wechatAnswers(answer: Partial<WechatAuthAnswer>) {
  vi.spyOn(wechat, "isInstalled").mockResolvedValue(true);
  vi.spyOn(wechat, "authorize").mockImplementation(async (_, state) => ({ errCode: 0, state, code: "old", ...answer }));
}

function appleAnswers(given: Partial<AppleAuthorization>, state: "authorized" | "revoked" = "authorized") {
  const usual = { user: "old", fullName: null, identityToken: "jwt", realUserStatus: "likelyReal" } as const;
  vi.spyOn(appleSignIn, "authorize").mockResolvedValue({ ...usual, ...given });
  vi.spyOn(appleSignIn, "credentialState").mockResolvedValue(state);
}

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.mocked(navigate).mockClear();
  shownToast.set(undefined);
  await endSession();
});

test("用过的微信直接登录", async () => {
  wechatAnswers({});
  await wechatAuth();
  expect(await grants()).toMatchObject([
    { query: { grant_type: "wechat_app" }, body: { code: "old", phone_type: "android", login_from: "1" } },
  ]);
  expect(signedInAs()).toBe("1");
});

test("微信的 state 猜不出来：同一时刻的两次也不一样", async () => {
  vi.spyOn(Date, "now").mockReturnValue(1);
  wechatAnswers({ errCode: -4 });
  await wechatAuth();
  await wechatAuth();
  const [first, second] = vi.mocked(wechat.authorize).mock.calls.map(([, state]) => state);
  expect(first).toMatch(/^[0-9a-f]{32}$/);
  expect(second).not.toBe(first);
});

test("没装微信时说明原因", async () => {
  await wechatAuth();
  expect(ownAlerts.get()).toMatchObject([{ title: "未检测到微信" }]);
});

test.each([
  ["微信里拒绝了", () => wechatAnswers({ errCode: -4 }), wechatAuth, undefined],
  ["微信答复的不是这次请求", () => wechatAnswers({ state: "state1" }), wechatAuth, undefined],
  ["微信的答复丢了 state", () => wechatAnswers({ state: undefined }), wechatAuth, "微信登录暂不可用，请用手机号登录"],
  ["Apple 对话框被取消", () => {}, beginAppleAuth, undefined],
  ["Apple 无法判断是否真人", () => appleAnswers({ realUserStatus: "unsupported" }), beginAppleAuth, undefined],
  ["Apple 授权已撤销", () => appleAnswers({}, "revoked"), beginAppleAuth, "user ID was revoked"],
])("%s：不去换令牌", async (_, prepare, attempt, note) => {
  prepare();
  await attempt();
  expect(await grants()).toEqual([]);
  expect(shownToast.get()?.text).toBe(note);
});

test("失败的日志里没有授权码", async () => {
  const log = vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(wechat, "isInstalled").mockRejectedValue(new Error("code=secret"));
  vi.spyOn(appleSignIn, "authorize").mockRejectedValue(new Error("token=secret"));
  await Promise.all([wechatAuth(), beginAppleAuth()]);
  expect(log).toHaveBeenCalledTimes(2);
  expect(String(log.mock.calls)).not.toContain("secret");
});

test("第一次微信登录却没有 open id：不登录，也不去绑定", async () => {
  wechatAnswers({ code: "new" });
  await control.answer({ path: "/v1/auth/oauth/token", merge: { data: { wxOpenId: null } } });
  await wechatAuth();
  expect(shownToast.get()?.text).toBe("换取token失败");
  expect(navigate).not.toHaveBeenCalled();
  expect(signedInAs()).toBe(false);
});

test.each([
  [{ givenName: "Mei", familyName: "Lin" }, "Mei Lin "],
  [{ givenName: "Mei", middleName: "J", familyName: "Lin" }, "Mei J Lin "],
  [{ givenName: "秀兰", familyName: "王" }, "王秀兰"],
  [{ givenName: "秀兰", nickname: "兰姐" }, "兰姐"],
  [{ familyName: "王" }, ""],
  [null, ""],
])("Apple 的姓名 %j 作为“%s”发送", async (fullName, apple_nick_name) => {
  appleAnswers({ fullName });
  await beginAppleAuth();
  expect(await grants()).toMatchObject([{ body: { apple_nick_name, identity_token: "jwt", apple_user_id: "old" } }]);
  expect(signedInAs()).toBe("1");
});

test.each([
  { identity: { authType: "wechat", openID: "wx-6" }, attempt: wechatAuth, sent: { open_id: "wx-6" } },
  { identity: { authType: "apple", appleUserId: "new" }, attempt: beginAppleAuth, sent: { apple_user_id: "new" } },
] as const)("第一次 $identity.authType 登录先绑定：用户换了，令牌不变", async ({ identity, attempt, sent }) => {
  wechatAnswers({ code: "new" });
  appleAnswers({ user: "new" });
  await attempt();
  expect(navigate).toHaveBeenCalledExactlyOnceWith("BindExistAccount", identity);
  const tokens = await AuthManager.getAuthInfo();

  await bindIdentity(identity, "13800000004", "wrong1");
  expect(shownToast.get()?.text).toBe("手机号或密码错误");
  expect(signedInAs()).toBe(false);

  await bindIdentity(identity, "13800000004", "abc123");
  const [, binding] = await control.requests({ path: `/v1/user/${identity.authType}/open/bind` });
  expect(binding?.body).toEqual({ phone: "13800000004", password: "abc123", ...sent });
  expect(signedInAs()).toBe("4");
  expect(await AuthManager.getAuthInfo()).toEqual(tokens);
  // A hardware tester, who after a plain sign-in would start on their own tab.
  expect(store.getState().common.initTabKey).toBe("Discovery");
});
