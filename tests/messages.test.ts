import type { Page } from "@playwright/test";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  holdBack,
  openRoute,
  shown,
  shownRoute,
  signInAtTools,
  test,
} from "./support";

/** In a room, not in the list of sessions that lies under it. */
const letter = (page: Page, words: string) => shown(page, words).and(page.locator(":not([role=button] *)"));
const bar = (page: Page) => field(page, "输入内容");
const online = (control: ControlClient) => expect.poll(control.sockets).toMatchObject([{ user_id: "1" }]);
const writeAs = (control: ControlClient, user: number, content: string) =>
  control.api<{ id: string }>(user, "POST", "/v1/user/letter/v2/1", { content });

/** Of the lowest letter with these words. It need not be the last one on the page until the list rests. */
async function distanceToBar(page: Page, words: string) {
  const bottoms = await letter(page, words).evaluateAll((all) => all.map((one) => one.getBoundingClientRect().bottom));
  const top = (await bar(page).boundingBox())?.y ?? Number.NaN;
  return Math.abs(top - Math.max(...bottoms));
}

test("从红点到消息，再到它说的评论；看过的不再算未读，“全部已读”成功了才清空", async ({ page, control }) => {
  await signInAtTools(page, 1, { common: { hasNewMessage: true } });
  await openRoute(page, "Mine");
  await button(page, /消息中心/).click();
  await button(page, "评论 2 条未读").click();
  await button(page, "回复了您：收到，下午就去看看。").first().click();
  await expect(page.getByRole("dialog").getByText("上午十点左右。")).toBeVisible();
  await button(page, "关闭").click();
  await button(page, "徐雨晴的资料").first().click();
  await expect(page.getByRole("heading", { name: "徐雨晴" })).toBeVisible();
  await button(page, "返回").click();
  await expect(page.getByRole("heading", { name: "评论" })).toBeVisible();
  await button(page, "返回").click();
  await expect(button(page, "评论")).toBeVisible();

  await control.answer({ path: "/v1/user/log/set/all/read", body: { code: 500, msg: "服务繁忙" } });
  await button(page, "全部已读").click();
  await expectToast(page, "服务繁忙");
  await expect(button(page, "私信 1 条未读")).toBeVisible();
  await button(page, "全部已读").click();
  await expect(button(page, /未读|全部已读/)).toHaveCount(0);
  await button(page, "返回").click();
  await expect(page.getByRole("heading", { name: "我的" })).toBeVisible();
  await expect(page.getByRole("img", { name: "有新内容" })).toHaveCount(0);
});

test("私信：发不出去的留在输入框，连点只发一次，回信马上出现，往上翻得到第一封", async ({ page, control }) => {
  await signInAtTools(page);
  await online(control);
  await openRoute(page, "PrivateLetter");
  await button(page, "云朵").click();
  await expect.poll(() => distanceToBar(page, "好的，回头把数据分享给你看看。")).toBeLessThan(60);

  await bar(page).fill(`${"长".repeat(149)}🌱`);
  await button(page, "发送").click();
  await expectToast(page, "消息内容不能超过150字");
  await control.answer({ path: "/v1/user/letter/v2/8", body: { code: 500, msg: "服务繁忙" } });
  await bar(page).fill("明天来看苗");
  await button(page, "发送").click();
  await expectToast(page, "服务繁忙");
  await expect(bar(page)).toHaveValue("明天来看苗");

  const answer = await holdBack(page, /letter\/v2/);
  await button(page, "发送").dblclick();
  await answer();
  await expect(bar(page)).toHaveValue("");
  await expect(letter(page, "收到：明天来看苗")).toBeInViewport();
  expect(await control.count("/v1/user/letter/v2/8")).toBe(2);

  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, -600);
    expect(await control.count("/v1/user/letter/chat/detail/S8")).toBe(6);
  }).toPass();
  await button(page, "返回").click();
  await expect(button(page, "云朵")).toContainText("收到：明天来看苗");
});

test("新来的信排到最前，点通知进它的房间；房间只收对方的信，同一封只算一次", async ({ page, control }) => {
  await signInAtTools(page);
  await online(control);
  await openRoute(page, "PrivateLetter");
  await expect(button(page, "云朵")).toBeVisible();
  const { data } = await writeAs(control, 2, "我是阿麦");
  await expect(button(page, "阿麦").getByRole("img", { name: "未读" })).toBeVisible();
  const topOf = async (name: string) => (await button(page, name).boundingBox())?.y ?? 0;
  expect(await topOf("阿麦")).toBeLessThan(await topOf("云朵"));

  await page.getByText("阿麦：我是阿麦").click();
  await expect(page.getByRole("heading", { name: "阿麦" })).toBeVisible();
  await expect(letter(page, "我是阿麦")).toHaveCount(1);
  const again = { code: 9, id: data.id, session_id: "Sn1", target_user_id: 2, content: "我是阿麦" };
  await control.push({ user_id: "1", payload: again });
  await writeAs(control, 7, "我是木瓜");
  await writeAs(control, 2, "在吗");
  await expect(letter(page, "在吗")).toBeVisible();
  await expect(letter(page, "我是阿麦")).toHaveCount(1);
  await expect(letter(page, "我是木瓜")).toHaveCount(0);

  await openRoute(page, "ChatRoom", { target_user_id: "9", target_name: "访客" });
  await expect(shown(page, "还没有消息，打个招呼吧")).toBeVisible();
  await writeAs(control, 2, "怎么不回");
  await writeAs(control, 9, "你好");
  await expect(letter(page, "你好")).toBeVisible();
  await expect(letter(page, "怎么不回")).toHaveCount(0);

  // Whatever a stranger writes or a push holds, the room goes on and shows it as text.
  const markup = '<img src=x onerror="throw 1"><script>throw 2</script>';
  const odd = { code: "9", id: "odd", target_user_id: 9, content: { a: 1 }, nick_name: ["访客"], head_picture: 7 };
  await control.push({ user_id: "1", payload: odd });
  await writeAs(control, 9, markup);
  await expect(letter(page, markup)).toBeVisible();
});

test("两人互发私信；离开房间后才失败的信可以重发，仍然发给原来的人", async ({ page, browser, demo, control }) => {
  const other = await browser.newPage({ baseURL: demo.origin });
  await signInAtTools(other, 2);
  await openRoute(other, "ChatRoom", { target_user_id: "1", target_name: "小禾" });
  await signInAtTools(page);
  await expect.poll(control.sockets).toHaveLength(2);
  await openRoute(page, "PrivateLetter");
  await expect(button(page, "云朵")).toBeVisible();
  await bar(other).fill("几点浇水");
  await button(other, "发送").click();
  await button(page, "阿麦").filter({ hasNotText: "：" }).click();
  await expect(letter(page, "几点浇水")).toBeVisible();

  await control.answer({ path: "/v1/user/letter/v2/2", body: { code: 500, msg: "服务繁忙" } });
  const refusal = await holdBack(page, /letter\/v2/);
  await bar(page).fill("下午四点");
  await button(page, "发送").click();
  await button(page, "返回").click();
  await expect(page.getByLabel("输入内容")).toHaveCount(0);
  await button(page, "云朵").click();
  await expect(bar(page)).toHaveValue("");
  await refusal();
  await expect(page.getByText("是否重新发送「下午四点」")).toBeVisible();
  await button(page, "确认").click();
  await expect(letter(other, "下午四点")).toBeVisible();
  await expect(letter(page, "下午四点")).toHaveCount(0);
  expect(await control.count("/v1/user/letter/v2/8")).toBe(0);
  await other.close();
});

test("共享小助手的通知把地图移到那个农场", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "ChatRoom", { session_id: "S900", target_user_id: "900", target_name: "共享小助手" });
  await expect(shown(page, "parameter JSON error")).toBeVisible();
  await button(page, "又有农场共享啦").click();
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "Discovery" });
  await expect(shown(page, "云岭示范农场")).toBeVisible();
});

test("邀请关注说出被拒的原因；从名单到个人资料，共享的东西打开时才取，只取一次", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "Contacts", { title: "关注", type: "device_fans", device_id: "D010001", device_type: 1 });
  for (const [phone, told] of [
    ["13900000000", "该手机号尚未注册"],
    [" 13800000008", "邀请成功!"],
  ] as const) {
    await button(page, "邀请关注").click();
    await field(page, "请输入手机号码").fill(phone);
    await button(page, "确认").click();
    await expect(shown(page, told)).toBeVisible();
  }

  await expect(button(page, "云朵")).toBeVisible();
  await control.answer({ method: "GET", path: "/v1/device/notice/user/*", body: { code: 200, data: null } });
  const noList = await holdBack(page, /notice\/user/);
  await button(page, "邀请关注").click();
  await field(page, "请输入手机号码").fill("13800000009");
  await button(page, "确认").click();
  await noList();

  await button(page, "云朵").click();
  const farms = button(page, "共享农场 22");
  await farms.click();
  await expect(shown(page, "溪口农场")).toBeVisible();
  await farms.click();
  await expect(shown(page, "溪口农场")).toHaveCount(0);
  await farms.click();
  await expect(shown(page, "溪口农场")).toBeVisible();
  expect(await control.count("/v1/farm/farm/share/list")).toBe(1);
  await farms.click();
  await button(page, "共享设备 32").click();
  await expect.poll(() => control.queries("/v1/device/common/public/8")).toEqual([{ page_no: "0", page_size: "32" }]);

  await button(page, "私信").click();
  expect((await shownRoute(page)).params).toEqual({ target_name: "云朵", target_user_id: "8" });
  await openRoute(page, "PersonalInfo", { user_id: 1 });
  await expect(page.getByRole("heading", { name: "小禾" })).toBeVisible();
  await expect(button(page, "私信")).toHaveCount(0);
});
