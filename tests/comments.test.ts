import type { Page } from "@playwright/test";
import {
  button,
  expect,
  expectToast,
  field,
  holdBack,
  openRoute,
  scrollTo,
  sheet,
  signInAtTools,
  test,
} from "./support";

async function send(page: Page, words: string) {
  await field(page, "输入内容").last().fill(words);
  await button(page, "发送").click();
}

test("设备评论：发不出去的不丢，发出去的在最上面；回复的回复带引用，之后又回到楼主", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "CommentList", { type: "device", deviceID: "D010001", deviceType: 1 });
  await expect(page.getByText("小禾:")).toBeVisible();
  await send(page, "长".repeat(151));
  await expectToast(page, "评论内容不能超过150字");
  await control.answer({
    method: "POST",
    path: "/v1/device/interaction/message",
    body: { code: 500, msg: "服务繁忙" },
  });
  await send(page, "该追肥了");
  await expectToast(page, "服务繁忙");
  await scrollTo(page.getByText("吴立秋:"), 300);
  await button(page, "发送").click();
  await expect(button(page, "小禾: 该追肥了")).toBeInViewport();

  await button(page, /^小禾: 这两天/).click();
  await sheet(page, "评论详情").getByRole("button", { name: "回复" }).first().click();
  await expect(page.getByPlaceholder("回复徐雨晴:")).toBeVisible();
  await send(page, "辛苦了");
  await expect(sheet(page, "评论详情").getByText("辛苦了//@徐雨晴：收到，下午就去看看。")).toBeVisible();
  await expect(page.getByPlaceholder("回复小禾:")).toBeVisible();

  await control.answer({ path: "/v1/device/interaction/message/child/*", body: { code: 500, msg: "稍后再试" } });
  await send(page, "大家也看看");
  await expectToast(page, "稍后再试");
  await expect(sheet(page, "评论详情").getByText("上午十点左右。")).toBeVisible();
  const posts = await control.requests({ method: "POST", path: "/v1/device/interaction/message" });
  expect(posts.slice(1).map(({ body }) => body)).toMatchObject([
    { device_id: "D010001", device_type: 1, message: "该追肥了", parent_id: "" },
    { parent_id: "N010001-1-1" },
    { parent_id: "N010001-1" },
  ]);
});

test("上一条还在路上时选的人，就是下一条要回复的人", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "CommentDetail", {
    type: "device",
    deviceID: "D010001",
    deviceType: 1,
    messageID: "N010001-1",
  });
  await expect(page.getByPlaceholder("回复小禾:")).toBeVisible();
  const answer = await holdBack(page, /interaction\/message$/);
  await send(page, "谢谢各位");
  await sheet(page, "评论详情").getByRole("button", { name: "回复" }).first().click();
  await answer();
  await expect(sheet(page, "评论详情").getByText("谢谢各位")).toBeVisible();
  await expect(page.getByPlaceholder("回复徐雨晴:")).toHaveValue("");
});

test("农场评论：连点只赞一次，详情里取消的赞列表也知道；删掉楼主的评论就回到列表", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "CommentList", { type: "farm", farmID: "F6" });
  const answer = await holdBack(page, /like\/review/);
  await button(page, "点赞 (3)").dblclick();
  await answer();
  await expect(button(page, "已点赞 (4)")).toBeVisible();
  expect(await control.count("/v1/farm/like/review")).toBe(1);

  await button(page, /^小禾: /).click();
  await sheet(page, "评论详情").getByRole("button", { name: "已点赞 (4)" }).click();
  await expect(sheet(page, "评论详情").getByRole("button", { name: "点赞 (3)" })).toBeVisible();
  await button(page, "关闭").click();
  await expect(sheet(page, "评论详情")).toHaveCount(0);
  await expect(button(page, "点赞 (3)")).toBeVisible();

  await button(page, /^小禾: /).click();
  await sheet(page, "评论详情").getByRole("button", { name: "删除" }).click();
  await button(page, "确认").click();
  await expect(sheet(page, "评论详情")).toHaveCount(0);
  await expect(page.getByText("徐雨晴:").first()).toBeVisible();
  await expect(page.getByText("小禾:")).toHaveCount(0);
});

test("农场评论的赞到了服务器、答复却丢了：列表和详情都回到服务器的说法", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "CommentList", { type: "farm", farmID: "F6" });
  await page.route(/like\/review/, (route) => route.fetch().then(() => route.abort()));
  await button(page, "点赞 (3)").click();
  await expect(button(page, "已点赞 (4)")).toBeVisible();

  await button(page, /^小禾: /).click();
  await sheet(page, "评论详情").getByRole("button", { name: "已点赞 (4)" }).click();
  await expect(sheet(page, "评论详情").getByRole("button", { name: "点赞 (3)" })).toBeVisible();
});

test("取不到的评论没有输入框，重试之后才有", async ({ page, control }) => {
  await control.answer({ path: "/v1/farm/review/NF6-1", status: 500 });
  await signInAtTools(page);
  await openRoute(page, "CommentDetail", { type: "farm", farmID: "F6", messageID: "NF6-1" });
  await expect(button(page, "重试")).toBeVisible();
  await expect(field(page, "输入内容")).toHaveCount(0);
  await button(page, "重试").click();
  await expect(page.getByText("暂无回复")).toBeVisible();
  await expect(page.getByPlaceholder("回复徐雨晴:")).toBeVisible();
});
