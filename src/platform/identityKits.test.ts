// The phones' adapters, against what the native halves of their libraries really send.
import { signInAsync } from "expo-apple-authentication";
import { shareWebpage } from "expo-native-wechat";
import { expect, test, vi } from "vitest";
import { appleSignIn } from "./appleSignIn.ts";
import { wechat } from "./wechat.ts";

vi.mock("expo", () => ({ requireOptionalNativeModule: () => ({}) }));
vi.mock("./settings", () => ({ settings: { wechatAppId: "wx1", webSite: "https://www.example.com" } }));
vi.mock("expo-native-wechat", () => ({ registerApp: vi.fn(), shareWebpage: vi.fn() }));
vi.mock("expo-apple-authentication", async () => ({
  ...(await import("expo-apple-authentication/build/AppleAuthentication.types")),
  signInAsync: vi.fn(),
}));

const PAGE = { title: "年度报告", webpageUrl: "https://www.example.com/year", scene: 0 };
const COVER = "https://www.example.com/gone.jpg";

test.each([
  ["缩略图下载不了，就不带图分享", [{ success: false, message: "404" }, { success: true }], "handedOver"],
  ["微信没有接下分享，不再试第二次", [{ success: false }], "failed"],
])("%s", async (_, events, outcome) => {
  const share = vi.mocked(shareWebpage).mockReset();
  for (const event of events) share.mockResolvedValueOnce(event as never);
  expect(await wechat.shareWebpage({ ...PAGE, thumbImageUrl: COVER })).toBe(outcome);
  expect(share.mock.calls.flat()).toEqual([{ ...PAGE, coverUrl: COVER }, PAGE].slice(0, events.length));
});

test.each([
  [1, "unknown"],
  [2, "likelyReal"],
  [3, "unsupported"],
])("Apple 的真人判断 %i 是 %s", async (sent, realUserStatus) => {
  vi.mocked(signInAsync).mockResolvedValue({ realUserStatus: sent } as never);
  expect(await appleSignIn.authorize()).toMatchObject({ realUserStatus });
});
