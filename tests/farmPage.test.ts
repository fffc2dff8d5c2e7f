import {
  button,
  expect,
  expectToast,
  field,
  gate,
  openDigitalFarm,
  openRoute,
  shownRoute,
  signIn,
  signInAtTools,
  storedState,
  test,
  whileSending,
} from "./support";

const BUSY = { code: 500, msg: "服务繁忙" };
const AUDIT = "/v1/farm/farm/audit";

test("访客关注、点赞、删除自己的评论并分享；看完评论回来，页面还在", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "FarmDetail", { farmID: "F6" });
  await button(page, "点赞 18").click();
  await expect(button(page, "已点赞 19")).toBeVisible();
  await button(page, "关注").click();
  await expectToast(page, "收藏成功");
  await control.answer({ path: "/v1/farm/farm/unCollect/F6", body: BUSY });
  await button(page, "取消关注").click();
  await expectToast(page, "服务繁忙");
  await button(page, "取消关注").click();
  await expect(button(page, "关注")).toBeVisible();
  await expect(page.getByRole("switch")).toHaveCount(0);

  await button(page, /^删除/).click();
  await button(page, "确认").click();
  await expect(button(page, /^回复/)).toHaveCount(2);
  await button(page, "评论 4").click();
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "CommentList", params: { farmID: "F6" } });
  await field(page, "输入内容").fill("蓝莓熟了吗");
  await button(page, "发送").click();
  await button(page, "返回").click();
  await expect(button(page, "评论 5")).toBeVisible();
  await expect(button(page, /蓝莓熟了吗/)).toHaveCount(1);

  await button(page, "更多").click();
  await expect(button(page, "分享到朋友圈")).toBeVisible();
  await expect(button(page, "编辑")).toHaveCount(0);
  await button(page, "分享到朋友圈").click();
  const share = { title: expect.stringContaining("云岭示范农场"), scene: 1 };
  await expect.poll(() => control.outbox()).toMatchObject([{ kind: "wechat_share", body: share }]);
  // Once to show them, and once after the refusal.
  expect(await control.count("/v1/farm/crop/v2/brand/list/F6")).toBe(2);

  await button(page, "取消").click();
  await page.keyboard.press("Escape");
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "Tools" });
});

test("农场主开启共享，改完资料后哪怕重新加载失败，也还是农场主，开关还是真实状态", async ({ page, control }) => {
  await signIn(page);
  await openRoute(page, "FarmDetail", { farmID: "F1" });
  await expect(page.getByText("电话：13800000001")).toBeVisible();
  const sharing = page.getByRole("switch", { name: "共享农场" }).last();
  await sharing.click();
  // The page's own tip, and that of the home tab below it.
  await expect(page.getByText("已共享")).toHaveCount(2);

  const resubmit = async () => {
    await button(page, "更多").click();
    await button(page, "编辑").click();
    await expect(field(page, "负责人")).toHaveValue("何小禾");
  };
  await resubmit();
  const submit = <Result>(meanwhile: () => Promise<Result>) =>
    whileSending(page, /farm\/audit/, () => button(page, "提交").click(), meanwhile);
  await submit(() => control.answer({ path: "/v1/farm/farm/v2/base/info/F1", body: BUSY }));
  await expect(field(page, "负责人")).toBeHidden();
  await expect(sharing).toBeChecked();
  await expect(button(page, "关注")).toHaveCount(0);

  await resubmit();
  const { reloaded } = await submit(async () => ({ reloaded: page.waitForResponse("**/base/info/F1") }));
  await reloaded;
  await sharing.click();
  await expect(page.getByText("您的农场正在审核，审核通过后即可开启共享。")).toBeVisible();
  await button(page, "确认").click();
  await expect(sharing).toBeChecked();

  const [untouched] = await control.requests({ path: AUDIT });
  expect(untouched?.body).toMatchObject({
    image_url: expect.stringMatching(/farm-F1.jpg.*farm-F1b.jpg/),
    certificate: expect.stringMatching(/certificate-1.*certificate-2/),
    video_url: expect.stringContaining("farm-F1.mp4"),
  });
});

test("从数字农场去审核：视频传完才能提交，回来后地图和首页都知道在等审核", async ({ page, control }) => {
  await openDigitalFarm(page, "F2");
  await button(page, "农场 河湾新农场").press("Enter");
  await button(page, "共享").click();
  await button(page, "去审核").click();
  await field(page, "农场名称").fill("河湾果园");
  await field(page, "负责人").fill("何小禾");
  await field(page, "联系电话").fill("87654321");
  await field(page, "农场简介").fill("种桃");
  await expect(page.getByText("2/500")).toBeVisible();

  const held = gate();
  await page.route("**/oss/kolmira/**", (route) => held.opened.then(() => route.continue()));
  const choosing = page.waitForEvent("filechooser");
  await button(page, "点击添加视频").click();
  await (await choosing).setFiles("demo/media/clip.mp4");
  await expect(button(page, "视频，正在上传")).toBeDisabled();
  await button(page, "提交").click();
  await expect(page.getByText("农场视频尚未上传完毕")).toBeVisible();
  held.open();
  await expect(button(page, "视频")).toBeVisible();
  await button(page, "提交").click();
  await expectToast(page, "提交成功");

  const sent = {
    id: "F2",
    farmer_phone: "87654321",
    area: 36,
    image_url: "",
    video_url: expect.stringMatching(/^http/),
  };
  expect(await control.requests({ path: AUDIT })).toMatchObject([{ body: sent }]);
  await expect(button(page, "查看农场 河湾果园")).toBeVisible();
  await button(page, "共享").click();
  await button(page, "知道了").click();
  await button(page, "返回").click();
  await expect(page.getByText("等待审核")).toBeVisible();
});

test("在农场主页开启共享、改了资料，回到数字农场，卡片都跟着变", async ({ page }) => {
  await openDigitalFarm(page, "F1");
  await button(page, "农场 青禾示范农场").press("Enter");
  await button(page, "查看农场 青禾示范农场").click();
  await expect(page.getByText("电话：13800000001")).toBeVisible();
  await page.getByRole("switch", { name: "共享农场" }).last().click();
  await expectToast(page, "共享成功");
  await button(page, "更多").click();
  await button(page, "编辑").click();
  await field(page, "农场名称").fill("青禾果园");
  await button(page, "提交").click();
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "FarmDetail" });
  await button(page, "返回").click();

  await expect(button(page, "查看农场 青禾果园")).toBeVisible();
  await button(page, "取消共享").click();
  await expect(page.getByText("您的农场资料正在审核，请耐心等候")).toBeVisible();
});

test("提交别的农场不改当前农场；别人的农场只能看", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "FarmReview", { farmID: "F4" });
  await field(page, "农场简介").fill("种梨");
  await button(page, "提交").click();
  await expectToast(page, "提交成功");
  expect((await storedState(page)).defaultFarm).toMatchObject({ farm_name: "青禾示范农场", audit_status: 2 });

  await openRoute(page, "FarmReview", { farmID: "F5" });
  await expect(page.getByText("权限不足，无法修改内容。")).toBeVisible();
  await button(page, "确定").click();
  await expect(field(page, "负责人")).not.toBeEditable();
  await button(page, "提交").click();
  await expect(page.getByText("权限不足", { exact: true })).toBeVisible();
  expect(await control.count(AUDIT)).toBe(1);
});
