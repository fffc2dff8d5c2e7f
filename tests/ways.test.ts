// The ways across the whole app, by presses alone. Only what the outside world does comes from the demo service.
import type { Page } from "@playwright/test";
import {
  test as base,
  box,
  button,
  type ControlClient,
  card,
  chart,
  expect,
  field,
  heading,
  middleOf,
  openDeviceTab,
  radio,
  scan,
  sheet,
  shown,
  signIn,
  switchAway,
  tab,
  toggle,
  turnWheel,
} from "./support";
import { SAVE_DATA } from "./support/fixtures";

/** `otherPhone` shares no storage with `page`, so that a second user can sign in there. */
const test = base.extend<{ otherPhone: Page }>({
  otherPhone: async ({ browser }, provide) => {
    const other = await browser.newPage();
    await other.addInitScript(SAVE_DATA);
    await provide(other);
    await other.close();
  },
});

test.use({ geolocation: { longitude: 116.47, latitude: 39.84 }, permissions: ["geolocation"] });

async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

/** Goes back from each of these screens in turn. */
async function leave(page: Page, ...titles: string[]) {
  for (const title of titles) {
    await expect(heading(page, title)).toBeVisible();
    await press(page, "返回");
    await expect(heading(page, title)).toBeHidden();
  }
}

async function write(page: Page, text: string) {
  await field(page, "输入内容").fill(text);
  await press(page, "发送");
}

/** The user turns to another tab, where notices wait for them however long the test takes. */
async function lookAway(page: Page, control: ControlClient, user_id = "1") {
  await expect.poll(control.sockets).toContainEqual(expect.objectContaining({ user_id }));
  await switchAway(page, true);
}

const notice = (page: Page, name: string | RegExp) =>
  page.getByRole("log", { name: "通知" }).getByRole("button", { name });

/** Presses a button of the demo service's own page. */
async function pressOnDemoPage(page: Page, name: string, outcome: string) {
  const demoPage = await page.context().newPage();
  await demoPage.goto("/__demo");
  await press(demoPage, name);
  await expect(demoPage.getByText(outcome)).toBeVisible();
  await demoPage.close();
}

test("扫一个节点，给它功能，放到地块上，把它的图表加到看板", async ({ page }) => {
  test.slow();
  const NODE = "西棚节点";
  await openDeviceTab(page);
  await press(page, "网关 1/2 在线", /^网关4/, "绑定Node");
  await scan(page, "node");
  await field(page, "设备名称").fill(NODE);
  await press(page, "下一步");
  await expect(field(page, "请输入查找地址")).not.toHaveValue("");
  await press(page, "下一步");

  await expect(shown(page, "未配置")).toBeVisible();
  await press(page, "添加功能");
  await radio(page, "空气温湿度传感器").click();
  await press(page, "下一步", /^采集间隔时间/);
  await shown(page, "1小时").click();
  await expect(page.getByRole("slider").first()).toHaveAttribute("aria-valuetext", "1小时");
  await sheet(page, "请选择").getByRole("button", { name: "确定" }).click();
  await expect(button(page, "采集间隔时间 1小时0分")).toBeVisible();
  await press(page, "确定", "确认");
  await expect(button(page, /采集间隔60分钟/)).toBeVisible();
  await leave(page, NODE, "二维码扫描", "网关4", "网关");

  const addNode = async () => {
    await box(page, NODE).click();
    await press(page, "确定添加 (1)");
    await expect(box(page, NODE)).toHaveCount(0);
    await leave(page, "设备选择");
  };
  await tab(page, "首页").click();
  await press(page, "农场功能", "农场设备", "绑定设备到农场");
  await addNode();
  await expect(button(page, "电池节点 50/52 在线")).toBeVisible();
  await leave(page, "农场设备");

  await press(page, "农场地块");
  const landCard = button(page, /^45号番茄地/);
  // The map may still be on its way to the farm.
  await expect(async () => {
    const { x, y } = await middleOf(button(page, "地块 45号番茄地"));
    if (!(await landCard.isVisible())) await page.mouse.click(x, y);
    await expect(landCard).toBeVisible({ timeout: 3000 });
  }).toPass();
  await landCard.click();
  await tab(page, "设备").click();
  await press(page, "添加设备");
  await addNode();
  await expect(button(page, NODE)).toBeVisible();
  await leave(page, "地块详情", "农场地块");

  await press(page, "农场功能", "添加图表");
  await radio(page, "设备统计数据").click();
  await press(page, "确定", "设备 请选择设备", /^电池节点/);
  await radio(page, NODE).click();
  for (const title of ["选择设备", "选择设备类型"])
    await sheet(page, title).getByRole("button", { name: "确定" }).click();
  await turnWheel(button(page, "周期 请选择周期"));
  await press(page, "保存");
  await expect(card(page, "设备统计数据")).toContainText(NODE);
  await expect(chart(page, /^空气温度.*最高 \d+个数据/)).toBeVisible();
});

test("建一条预警，收到它的通知，在它的日志里读到", async ({ page, control }) => {
  const WARNING = /示范棚监测仪触发“午间高温”：空气温度36.5℃/;
  await openDeviceTab(page);
  await press(page, /^田间监测仪/, /^示范棚监测仪/, "设备预警", "添加预警", /^番茄高温预警/);
  await field(page, "预警名称").fill("午间高温");
  await press(page, "确定");
  await expect(heading(page, "新增瞬时预警")).toBeHidden();
  await page.getByTestId("mask").click({ position: { x: 5, y: 5 } });
  await expect(button(page, "午间高温")).toBeInViewport();

  await lookAway(page, control);
  await pressOnDemoPage(page, "设备预警", "午间高温");
  await notice(page, WARNING).click();
  await expect(button(page, /^系统/).first()).toHaveAccessibleName(WARNING);
  await press(page, "返回", "日志未读:1");
  await box(page, WARNING).click();
  await press(page, "已读");
  await expect(box(page, /午间高温.*已读$/)).toBeVisible();
  await leave(page, "设备预警日志");
  await expect(button(page, /^日志未读/).first()).toHaveText("日志未读:0");
});

test("打开一台泵，在操作记录的最上面找到它", async ({ page, control }) => {
  await openDeviceTab(page);
  await press(page, /^控制器/, /^控制器1/, "设备数据");
  await expect.poll(control.sockets).toMatchObject([{ user_id: "1" }]);
  await toggle(page, "施肥泵 OFF").click();
  // The command leaves when the toggle has slid, and the name comes back when the controller has answered.
  await expect.poll(() => control.count("/v1/control/control/remote/control/*")).toBe(1);
  await expect(button(page, /^设置施肥泵/)).toHaveText("施肥泵");
  await expect(toggle(page, "施肥泵 ON")).toBeVisible();
  await press(page, "更多", "操作记录");
  await expect(page.locator("body")).toContainText(/开关状态时间施肥泵开\d/);
});

test("通知等人回来；点开任务，拍照完成，首页的数字跟着变", async ({ page, control }) => {
  await page.clock.install();
  await signIn(page);
  await expect(button(page, "我负责的 8 待办")).toBeVisible();
  await lookAway(page, control);
  await pressOnDemoPage(page, "新任务", "已发送");
  await expect(notice(page, "您有一个新任务")).toBeVisible();
  await page.clock.fastForward("01:00");
  await notice(page, "您有一个新任务").click();

  await press(page, "完成任务", "确认", "上传图片(最多上传5张)");
  const chooser = page.waitForEvent("filechooser");
  await press(page, "相册");
  await (await chooser).setFiles("src/assets/app/icon.png");
  await expect(button(page, "添加图片4")).toBeVisible();
  await press(page, "完成");
  await expect(shown(page, "完成了任务")).toBeVisible();
  await button(page, "查看反馈详情").first().click();
  await expect(button(page, "查看图片1").locator("img").first()).toHaveAttribute("src", /\/oss\/kolmira\/1\//);
  await press(page, "关闭");
  await leave(page, "任务详情");
  await expect(button(page, "我负责的 7 待办")).toBeVisible();
  await expect(button(page, "我负责的 1 已完成")).toBeVisible();
});

test("共享农场；另一个人找到它，关注、评论、写私信，农场主都看得到", async ({
  page: guest,
  otherPhone: owner,
  control,
}) => {
  test.slow();
  await signIn(owner);
  await toggle(owner, "共享农场").click();
  await expect(shown(owner, "已共享")).toBeVisible();
  await lookAway(owner, control);

  await signIn(guest, 3);
  await press(guest, "搜索");
  await guest.getByPlaceholder("搜索农场或设备名称").fill("青禾");
  await guest.keyboard.press("Enter");
  await button(guest, "农场 青禾示范农场").filter({ hasText: "青禾路" }).click();
  await press(guest, /^查看农场/, "关注");
  await expect(button(guest, "关注者 46")).toBeVisible();
  await press(guest, "查看评论");
  await write(guest, "番茄什么时候能摘？");
  await expect(button(guest, "青团: 番茄什么时候能摘？")).toBeVisible();
  await leave(guest, "评论");
  await expect(button(guest, "评论 46")).toBeVisible();
  await expect(button(guest, "青团: 番茄什么时候能摘？")).toBeVisible();
  await lookAway(guest, control, "3");

  await notice(owner, "青团关注了您的农场").click();
  await expect(button(owner, /^青团 .*关注了您的农场「青禾示范农场」/)).toBeVisible();
  await leave(owner, "关注");
  await notice(owner, "青团评论了您的农场").click();
  await press(owner, /^青团 .*番茄什么时候能摘/, "青团: 番茄什么时候能摘？");
  await write(owner, "这周六就能摘");

  await notice(guest, "小禾回复了您：这周六就能摘").click();
  await press(guest, "小禾的资料", "私信");
  await write(guest, "我们一家三口过来");
  await notice(owner, "青团：我们一家三口过来").click();
  await expect(heading(owner, "青团")).toBeVisible();
  await expect(shown(owner, "我们一家三口过来")).toBeVisible();
});
