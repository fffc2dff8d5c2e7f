import type { Page } from "@playwright/test";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  gate,
  holdBack,
  openRoute,
  shown,
  signInAtTools,
  slide,
  test,
} from "./support";

test.use({ hasTouch: true });

const HISTORY = "/v1/message//channel/chat/record/listBySendTime/C2";

async function openChannels(page: Page, control: ControlClient) {
  await control.setState({ reaction_ms: 0 });
  await signInAtTools(page);
  await expect.poll(control.sockets).toMatchObject([{ user_id: "1" }]);
  await openRoute(page, "ChannelList");
}

async function swipeAndPress(page: Page, channel: string, action: string) {
  await slide(button(page, channel), [-130, 0]);
  await button(page, action + channel).tap();
}

async function say(page: Page, words: string) {
  await page.getByRole("textbox").fill(words);
  await button(page, "发送").tap();
}

async function sendPhoto(page: Page) {
  await button(page, "发送图片").tap();
  const chooser = page.waitForEvent("filechooser");
  await button(page, /相册/).tap();
  await (await chooser).setFiles("src/assets/app/icon.png");
}

const sayAs = (control: ControlClient, user: string, channelId: string, content: unknown) =>
  control.frame(user, {
    type: "CU002",
    message: { channelId, content: JSON.stringify({ type: "text", content }), randomNum: 1 },
  });

async function loseSocket(control: ControlClient) {
  await control.setState({ sockets: "refuse" });
  await control.closeSockets();
}

test("换个名字搜频道，弱网上还没有结果：上次的不留着充数，搜不成才回来", async ({ page }) => {
  await page.clock.install();
  await signInAtTools(page);
  await openRoute(page, "ChannelSearch");
  const search = (name: string) =>
    field(page, "输入频道名称搜索")
      .fill(name)
      .then(() => page.keyboard.press("Enter"));
  await search("番茄");
  await expect(button(page, "关注").first()).toBeVisible();
  const { opened, open } = gate();
  await page.route(/channel\/search/, (route) => opened.then(() => route.abort()), { times: 1 });
  await search("黄瓜");
  await expect(page.getByRole("progressbar", { name: "请稍作等待" })).toBeVisible();
  await expect(button(page, "关注").first()).toBeVisible();
  await page.clock.fastForward(3000);
  await expect(page.getByRole("progressbar", { name: "请稍作等待" })).toBeHidden();
  await expect(page.getByRole("progressbar", { name: "加载中" })).toBeVisible();
  await expect(button(page, "关注")).toHaveCount(0);
  open();
  await expect(button(page, "关注").first()).toBeVisible();
});

test("创建、搜索加入、置顶、退出和删除频道", async ({ page, control }) => {
  await openChannels(page, control);
  await button(page, "创建频道").tap();
  await field(page, "请输入").fill(" 采摘安排 ");
  await button(page, "确认").tap();
  await expect(button(page, "采摘安排")).toContainText("频道很安静，没有人说话~");

  await button(page, "搜索频道").tap();
  await field(page, "输入频道名称搜索").fill("番茄");
  await page.keyboard.press("Enter");
  await button(page, "关注").tap();
  await expect(shown(page, "已关注")).toBeVisible();
  await button(page, "返回").tap();

  await swipeAndPress(page, "番茄种植技术", "置顶");
  await expect(button(page, "取消置顶番茄种植技术")).toBeAttached();
  await expect(button(page, "删除澄垄大家庭")).toHaveCount(0);

  // While the question stands, the list changes its order.
  await swipeAndPress(page, "蓝莓种植互助", "删除");
  await expect(shown(page, "是否退出「蓝莓种植互助」频道?")).toBeVisible();
  await control.frame("8", { type: "CU004", message: { channelId: "C5" } });
  await expect(shown(page, "番茄种植技术")).toBeHidden();
  await button(page, "确认").tap();
  await expect(shown(page, "蓝莓种植互助")).toBeHidden();

  await swipeAndPress(page, "农机调度", "删除");
  await button(page, "确认").tap();
  await expect(shown(page, "农机调度")).toBeHidden();
  expect(await control.requests({ path: "/socket/CU004" })).toMatchObject([{ body: { userId: "1", channelId: "C4" } }]);

  await sayAs(control, "8", "C2", "下雨了");
  await expect(button(page, "青禾种植交流")).toContainText("云朵: 下雨了");
  await expect(button(page, "青禾种植交流").getByRole("img", { name: "未读" })).toBeVisible();
  await sayAs(control, "1", "C2", "这就去关棚");
  await expect(button(page, "青禾种植交流")).toContainText("小禾: 这就去关棚");
  const unread = button(page, "青禾种植交流").getByRole("img", { name: "未读" });
  await expect(unread).toBeHidden();
  await sayAs(control, "8", "C2", "雨停了");
  await expect(unread).toBeVisible();
  await button(page, "青禾种植交流").tap();
  await sayAs(control, "8", "C2", "棚可以开了");
  await expect(shown(page, "棚可以开了")).toBeVisible();
  await button(page, "返回").tap();
  await expect(button(page, "青禾种植交流")).toContainText("棚可以开了");
  await expect(unread).toBeHidden();

  await loseSocket(control);
  await swipeAndPress(page, "采摘安排", "删除");
  await button(page, "确认").tap();
  await expectToast(page, "连接已断开，请稍后重试");
  await expect(button(page, "采摘安排").getByRole("progressbar")).toBeHidden();
});

test("频道里收发文字和图片，发不出的可以重发", async ({ page, control }) => {
  const sending = page.getByRole("progressbar", { name: "发送中" });
  await openChannels(page, control);
  await button(page, "农机调度").tap();
  await expect(shown(page, "小禾 进入频道")).toBeVisible();

  await control.setState({ reaction_ms: null });
  await say(page, "拖拉机在哪");
  await expect(sending).toBeVisible();
  await control.setState({ reaction_ms: 0 });
  await sayAs(control, "1", "C4", "拖拉机在哪");
  await expect(sending).toBeHidden();
  // The same number from the sender's other phone is a new message.
  await sayAs(control, "1", "C4", { no: "text" });
  await sayAs(control, "1", "C4", "在东边地头");
  await sayAs(control, "8", "C2", "别的频道");
  await expect(shown(page, "在东边地头")).toBeVisible();
  await expect(shown(page, "拖拉机在哪")).toHaveCount(1);

  const letStore = await holdBack(page, /oss\/kolmira/);
  await sendPhoto(page);
  await expect(sending).toBeVisible();
  const picture = button(page, "查看图片").locator("img");
  const drawn = String(await picture.getAttribute("src"));
  await letStore();
  await expect(sending).toBeHidden();
  await expect(picture).toHaveAttribute("src", drawn);
  await button(page, "查看图片").tap();
  await expect(page.getByRole("dialog").locator('img[src*="/oss/kolmira/1/"]')).toBeVisible();
  await button(page, "关闭").tap();
  await expect(shown(page, "别的频道")).toBeHidden();

  await loseSocket(control);
  await say(page, "收到");
  await expect(button(page, "重新发送")).toBeVisible();
  await sayAs(control, "1", "C4", "断线时说的");
  await control.setState({ sockets: "open" });
  await expect(shown(page, "断线时说的")).toBeVisible();
  await expect(shown(page, "在东边地头")).toHaveCount(1);
  await expect.poll(control.sockets).toMatchObject([{ user_id: "1" }]);
  await button(page, "重新发送").tap();
  await expect
    .poll(async () => (await control.requests({ path: "/socket/CU002" })).at(-1)?.body)
    .toEqual({ userId: "1", channelId: "C4", content: '{"type":"text","content":"收到"}', randomNum: 3 });
  await expect(sending).toBeHidden();
  await expect(button(page, "重新发送")).toHaveCount(0);
  await expect(shown(page, "收到")).toHaveCount(1);
});

test("话到了、回音却丢了：没有信号时再按重新发送，信号回来后只有一句，也不再要重发", async ({ page, control }) => {
  await page.clock.install();
  await openChannels(page, control);
  await button(page, "农机调度").tap();
  await expect(shown(page, "小禾 进入频道")).toBeVisible();
  await control.setState({ reaction_ms: null });
  await say(page, "收到");
  await expect.poll(() => control.count("/socket/CU002")).toBe(1);
  await loseSocket(control);
  await page.clock.runFor(20_000);
  await button(page, "重新发送").tap();
  await page.clock.runFor(1000);
  await expect(button(page, "重新发送")).toBeVisible();

  await control.setState({ sockets: "open", reaction_ms: 0 });
  await page.clock.runFor(3000);
  await expect(button(page, "重新发送")).toHaveCount(0);
  await expect(shown(page, "收到")).toHaveCount(1);
});

test("照片来得慢，频道还停在最新一条", async ({ page, control }) => {
  await control.answer({ path: "/oss/**", delay_ms: 1000, times: null });
  await openChannels(page, control);
  await button(page, "青禾种植交流").tap();
  const photo = button(page, "查看图片").last();
  await expect.poll(async () => (await photo.boundingBox())?.width).toBeGreaterThan(200);
  await expect(shown(page, "小禾 进入频道")).toBeInViewport({ ratio: 1 });
});

test("翻到上面再说话，打开表情面板，刚说的话还看得见", async ({ page, control }) => {
  await openChannels(page, control);
  await button(page, "青禾种植交流").tap();
  const newest = shown(page, "小禾 进入频道");
  await expect(newest).toBeInViewport();
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, -1000);
  await expect(newest).not.toBeInViewport();
  await say(page, "这就来");
  await expect(shown(page, "这就来")).toBeInViewport({ ratio: 1 });
  await button(page, "表情").tap();
  await expect(button(page, "退格")).toBeInViewport({ ratio: 1 });
  await expect(shown(page, "这就来")).toBeInViewport({ ratio: 1 });
});

test("往上翻到第一条消息；看全部成员；置顶和改名后三个页面都变", async ({ page, control }) => {
  await openChannels(page, control);
  await button(page, "青禾种植交流").tap();
  await expect(shown(page, "明天上午九点在一号棚集合")).toBeVisible();
  await page.mouse.move(200, 300);
  await expect(async () => {
    await page.mouse.wheel(0, -4000);
    await expect(shown(page, "频道开张了，欢迎大家。")).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [100] });
  await expect.poll(() => control.count(HISTORY)).toBe(5);

  await button(page, "频道信息").tap();
  await button(page, "全部成员").tap();
  await expect(shown(page, "共7位")).toBeVisible();
  await button(page, "返回").tap();
  const pin = page.getByRole("switch", { name: "置顶频道" });
  await pin.tap();
  await expect.poll(() => control.count("/v1/message/channel/channel/top/C2", "POST")).toBe(1);
  await button(page, "返回").tap();
  await button(page, "频道信息").tap();
  await expect(pin).toBeChecked();
  await button(page, "青禾种植交流").tap();
  await page.getByRole("textbox").fill("青禾大棚组");
  await button(page, "完成").tap();
  await expect(button(page, "青禾大棚组")).toBeVisible();
  await button(page, "返回").tap();
  await expect(page.getByRole("heading", { name: "青禾大棚组" })).toBeVisible();
  await button(page, "返回").tap();
  await expect(button(page, "取消置顶青禾大棚组")).toBeAttached();

  // The server unpins it, but its answer is lost.
  await page.route(/top\/C2/, (route) => route.fetch().then(() => route.abort()));
  await button(page, "青禾大棚组").tap();
  await button(page, "频道信息").tap();
  await pin.tap();
  await expectToast(page, "服务未相应");
  await expect(pin).not.toBeChecked();
});
