import { expect, test } from "vitest";
import { control } from "../../tests/support/service";
import { ownAlerts, shownToast } from "./feedback";
import { shareToWechat } from "./shareToWechat";

const page = { title: "青禾示范农场", webpageUrl: "https://example.com/farm", scene: 1 };

test("浏览器里分享不了就直说，并给出链接", async () => {
  await shareToWechat(page);
  expect(await control.outbox()).toMatchObject([{ kind: "wechat_share", body: page }]);
  expect(ownAlerts.get()).toMatchObject([{ message: expect.stringContaining(page.webpageUrl) }]);
});

test("分享失败时告诉用户", async () => {
  await control.answer({ path: "/__demo/outbox/wechat_share", body: { code: 500 } });
  await shareToWechat(page);
  expect(shownToast.get()).toEqual({ kind: "failure", text: "未能分享到微信" });
});
