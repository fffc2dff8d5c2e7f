import type { Locator, Page } from "@playwright/test";
import { button, type ControlClient, expect, field, openRoute, signIn, test } from "./support";
import { openDevice } from "./support/deviceMonitor";
import { holdBack } from "./support/holdBack";
import { pressAgain } from "./support/pressAgain";

const REFUSED = { code: 500, msg: "服务器忙" };
const GROUPS = "/v1/device/config/menu";
const LISTS = "/v1/device/config/device/*/list";
const HISTORY = "/v1/data/collection/v2/history";

const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });
const card = (page: Page, name: string) => page.getByRole("button", { name: new RegExp(`^${name} \\d+/\\d+ 在线$`) });
const openTab = (page: Page) => signIn(page, 1, { common: { initTabKey: "TabDevice" } });
const queriesOf = async (control: ControlClient, path: string) =>
  (await control.requests({ path })).map(({ query }) => query);

/** Puts a finger on the middle of an element and draws it across the glass; `until` says when it lifts. */
async function finger(on: Locator, [dx, dy]: [number, number], until?: () => Promise<unknown>) {
  await on.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await on.boundingBox()) ?? {};
  const glass = await on.page().context().newCDPSession(on.page());
  const at = (share: number) => [{ x: x + width / 2 + dx * share, y: y + height / 2 + dy * share }];
  await glass.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: at(0) });
  for (let step = 1; (dx || dy) && step <= 10; step++)
    await glass.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: at(step / 10) });
  await until?.();
  await glass.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

/** Scrolls the list in the middle of the screen, a little at a time, until it shows this. */
async function scrollTo(wanted: Locator, step = 500) {
  await wanted.page().mouse.move(200, 500);
  await expect(async () => {
    await wanted.page().mouse.wheel(0, step);
    await expect(wanted).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [0] });
}

test.use({ hasTouch: true });

test.describe("设备页", () => {
  async function choose(page: Page, item: string, steps: number) {
    const wheel = page.getByRole("slider", { name: "选项" });
    await pressAgain(button(page, item), wheel);
    for (let step = 0; step < Math.abs(steps); step++) await wheel.press(steps > 0 ? "ArrowDown" : "ArrowUp");
    await page.getByRole("button", { name: /^确[认定]$/ }).click();
    await expect(wheel).toHaveCount(0);
  }

  test("两种网关是两张卡片；手指下拉重新计数，失败时卡片还在", async ({ page, control }) => {
    await openTab(page);
    await expect(card(page, "网关")).toHaveText([/1\/2 在线/, /3\/4 在线/]);

    await control.api(1, "DELETE", "/v1/device/config/unbind/D040004/4");
    await finger(card(page, "全景监测仪"), [0, 200]);
    await expect(card(page, "网关")).toHaveText([/0\/1 在线/, /3\/4 在线/]);

    await control.answer({ path: GROUPS, body: REFUSED });
    await finger(card(page, "全景监测仪"), [0, 200]);
    await expect(page.getByText(REFUSED.msg)).toBeVisible();
    await expect(card(page, "网关")).toHaveCount(2);
    expect(await queriesOf(control, GROUPS)).toEqual(Array(3).fill({ farm_id: "", land_id: "" }));
    expect(await queriesOf(control, "/v1/farm/farm/landparcel/associate")).toHaveLength(1);
  });

  test("第一次打开时，设备类型的名字晚到也会补上", async ({ page }) => {
    const lateNames = await holdBack(page, /device\/type\/list/);
    await openTab(page);
    await expect(card(page, "田间监测仪")).toBeVisible();
    await lateNames();
    await expect(card(page, "网关")).toHaveCount(2);
  });

  test("按农场和地块筛选：迟到的回答不算，列表带着同样的筛选", async ({ page, control }) => {
    await openTab(page);
    await expect(card(page, "田间监测仪")).toHaveText(/\/70 在线/);

    const lateAnswer = await holdBack(page, /menu\?farm_id=F5/);
    await choose(page, "全部农场", 1);
    await expect(card(page, "田间监测仪")).toHaveCount(0);
    await choose(page, "溪口农场", 1);
    await expect(card(page, "田间监测仪")).toHaveText(/\/30 在线/);
    await lateAnswer();
    await expect(card(page, "田间监测仪")).toHaveText(/\/30 在线/);

    await choose(page, "全部地块", 1);
    await card(page, "田间监测仪").filter({ hasText: "/25" }).click();
    await expect(button(page, "示范棚监测仪")).toBeVisible();
    const [first] = await control.requests({ path: LISTS });
    expect(first?.query).toEqual({ page_no: "0", page_size: "20", farm_id: "F1", land_id: "L101", name: "" });
    expect(first?.body).toHaveLength(25);

    await button(page, "返回").click();
    await choose(page, "青禾示范农场", 0);
    await expect(button(page, "全部地块")).toBeVisible();
    await expect(card(page, "田间监测仪")).toHaveText(/\/30 在线/);
  });

  test("右上角的加号：设备页去扫码，智能页弹出菜单，可以新建控制组", async ({ page, control }) => {
    const menu = page.getByRole("dialog", { name: "添加" });
    const openMenu = () => pressAgain(button(page, "添加联动或控制组"), menu);
    const createGroup = async (name: string) => {
      await openMenu();
      await button(page, "创建控制组").click();
      await field(page, "请输入").fill(name);
      await button(page, "确认").click();
    };
    await openTab(page);
    await button(page, "添加设备").click();
    await button(page, "返回").click();

    await tab(page, "智能页").click();
    await expect(card(page, "田间监测仪")).toHaveCount(0);
    await openMenu();
    await page.touchscreen.tap(100, 600);
    await expect(menu).toHaveCount(0);

    await createGroup("");
    await expect(page.getByText("分组名称不能为空")).toBeVisible();
    await createGroup(" 东棚水泵 ");
    await button(page, "返回").click();
    const bodies = (await control.requests({ path: "/v1/device/control/group" })).map(({ body }) => body);
    const noMembers = { user_list: [], device_list: [] };
    expect(bodies).toEqual([noMembers, { group_name: "东棚水泵", ...noMembers }]);

    await tab(page, "设备页").click();
    await card(page, "田间监测仪").click({ trial: true });
    expect(await queriesOf(control, GROUPS)).toHaveLength(1);
  });
});

test.describe("设备列表", () => {
  const lamp = (page: Page, n: number) => button(page, `虫情灯${n}`);
  const pagesAsked = async (control: ControlClient) => (await queriesOf(control, LISTS)).map(({ page_no }) => page_no);

  async function search(page: Page, text: string) {
    await field(page, "请输入设备名称搜索").fill(text);
    await page.keyboard.press("Enter");
  }

  async function swipeAndDelete(page: Page, n: number, answer = "确认") {
    // The finger rests before it lifts: after a flick the browser takes the next tap for a wish to stop it.
    await finger(lamp(page, n), [-140, 0], () => page.waitForTimeout(200));
    await button(page, `删除虫情灯${n}`).tap();
    await expect(page.getByText(`是否删除 虫情灯${n} ?`)).toBeVisible();
    await button(page, answer).tap();
  }

  test.beforeEach(async ({ page }) => {
    await openTab(page);
    await card(page, "虫情灯").click();
    await expect(lamp(page, 2)).toBeVisible();
  });

  test("用手指一页页翻到最后一页，之后不再请求", async ({ page, control }) => {
    await expect(async () => {
      await finger(page.locator("body"), [0, -350]);
      await expect(lamp(page, 45)).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [0] });
    await scrollTo(lamp(page, 2), -2000);
    await scrollTo(lamp(page, 45), 2000);
    expect(await pagesAsked(control)).toEqual(["0", "1", "2"]);
  });

  test("左滑删除：被拒绝时还在；删除后下一页不漏设备，设备页重新计数", async ({ page, control }) => {
    await control.answer({ method: "DELETE", path: "/v1/device/config/unbind/D130004/13", body: REFUSED });
    await swipeAndDelete(page, 4);
    await expect(page.getByText(REFUSED.msg)).toBeVisible();

    await swipeAndDelete(page, 4);
    await expect(page.getByText("删除成功！")).toBeVisible();
    await expect(lamp(page, 4)).toHaveCount(0);
    await expect(lamp(page, 5)).toBeVisible();
    await scrollTo(lamp(page, 21), 300);
    await scrollTo(lamp(page, 41), 300);

    await button(page, "返回").click();
    await expect(card(page, "虫情灯")).toHaveText(/\/44 在线/);
  });

  test("取消删除后，那一行收回原位", async ({ page }) => {
    const left = async (n: number) => (await lamp(page, n).boundingBox())?.x;
    await swipeAndDelete(page, 4, "取消");
    await expect(page.getByText("是否删除")).toHaveCount(0);
    await expect(button(page, "删除虫情灯4")).not.toBeFocused();
    await expect.poll(() => left(4)).toBe(await left(5));
  });

  test("点一行，经过详情页看到那台设备的数据", async ({ page }) => {
    await lamp(page, 2).tap();
    await button(page, "查看设备数据").tap();
    await expect(page.getByText("设备ID：D130002")).toBeVisible();
  });

  test("搜索：输入什么就搜什么，最后一次搜索说了算，清空后回到全部", async ({ page, control }) => {
    await search(page, "1号&2#");
    await expect(lamp(page, 2)).toHaveCount(0);
    await expect.poll(async () => (await queriesOf(control, LISTS)).at(-1)?.name).toBe("1号&2#");

    const lateAnswer = await holdBack(page, /name=3$/);
    await search(page, "3");
    await search(page, "45");
    await expect(lamp(page, 45)).toBeVisible();
    await lateAnswer();
    await expect(page.getByRole("button", { name: /^虫情灯\d+$/ })).toHaveText([/虫情灯45/]);

    await search(page, "");
    await expect(lamp(page, 2)).toBeVisible();
  });
});

test.describe("历史数据", () => {
  const now = new Date();
  const lastMonth = new Date(now.getFullYear(), now.getMonth() - 1, 1);
  const [year, month] = [lastMonth.getFullYear(), lastMonth.getMonth() + 1];
  /** A day of last month, as rows write it. */
  const written = (day: number) => [year, month, day].map((part) => String(part).padStart(2, "0")).join("/");
  const photos = (page: Page) => page.getByRole("button", { name: /^照片 / });

  async function openHistory(page: Page, id: string) {
    await openDevice(page, id);
    await button(page, "历史数据").first().click();
  }

  async function chooseDay(page: Page, day: number) {
    const name = `${year}年${month}月${day}日`;
    await pressAgain(button(page, "上个月"), button(page, name));
    await pressAgain(button(page, name), page.getByRole("button", { name, pressed: true }));
  }

  const longPress = (photo: Locator) =>
    finger(photo, [0, 0], () => button(photo.page(), "下载").click({ trial: true }));

  test("一天的记录翻到底；换了日子，迟到的回答不会混进来", async ({ page, control }) => {
    await openHistory(page, "D010001");
    await chooseDay(page, 4);
    const lateAnswer = await holdBack(page, /history\?.*%2F6%2000/);
    await chooseDay(page, 6);
    await expect(page.getByText(written(4))).toHaveCount(0);
    await chooseDay(page, 5);
    await expect(page.getByText(`${written(5)} 23:50`)).toBeVisible();
    await lateAnswer();
    await expect(page.getByText(written(6))).toHaveCount(0);

    await scrollTo(page.getByText("全部加载完毕"), 3000);
    await expect(page.getByText(`${written(5)} 00:00`)).toBeVisible();
    const span = { start_time: `${year}/${month}/5 00:00:00`, end_time: `${year}/${month}/5 23:59:59` };
    const asked = (await queriesOf(control, HISTORY)).filter(({ start_time }) => start_time === span.start_time);
    const first = { device_type: "1", device_id: "D010001", page_size: "20", ...span };
    // On the fifth, turning to last month has asked for the first page already.
    expect(asked.slice(-8)).toEqual([..."01234567"].map((page_no) => ({ ...first, page_no })));

    await tab(page, "全天时景").click();
    await tab(page, "历史数据").click();
    await expect(page.getByText("全部加载完毕")).toBeInViewport();
  });

  test("传感器的记录：没有时间写 --，空值写无，照片地址和空键不算数值", async ({ page, control }) => {
    const data_list = [{ "-1": 7, 1: 23.5, 2: "", 12: "https://example.com/a.mp4", 14: 0 }];
    await control.answer({ path: `${HISTORY}/dynamic`, merge: { data: { data_list, total_page: 1 } } });
    await openHistory(page, "D050001");

    await expect(tab(page, "历史数据")).toBeVisible();
    await expect(tab(page, "全天时景")).toHaveCount(0);
    const row = page.getByText("--", { exact: true }).filter({ visible: true }).locator("../..");
    await expect(row).toHaveText(/^--\S*温度：23\.5℃\S*湿度：无[^：]*：关$/);
    expect(await queriesOf(control, `${HISTORY}/dynamic`)).toMatchObject([
      { device_type: "5", node_id: "D050001", sensor_version: expect.stringMatching(/^S\d+$/) },
    ]);
  });

  test("没有说是哪台设备时什么都不请求", async ({ page, control }) => {
    await openTab(page);
    await openRoute(page, "History");
    await expect(page.getByText("暂无数据")).toBeVisible();
    expect(await queriesOf(control, `${HISTORY}/**`)).toEqual([]);
  });

  test("照片点开看原图，长按只能下载", async ({ page }) => {
    await openHistory(page, "D100001");
    await expect(photos(page).first().locator("img")).toHaveAttribute(
      "src",
      /\.jpg\?x-oss-process=image\/resize,w_1170$/,
    );
    await photos(page).first().tap();
    const viewer = page.getByRole("dialog", { name: "查看图片" });
    await expect(viewer.getByRole("img", { name: "图片1" })).toHaveAttribute("src", /photo-D100001-\d+\.jpg$/);
    await button(page, "关闭").tap();

    await longPress(photos(page).first());
    await expect(button(page, "分享给朋友")).toHaveCount(0);
    const download = page.waitForEvent("download");
    await button(page, "下载").tap();
    expect((await download).suggestedFilename()).toMatch(/^photo-D100001-\d+\.jpg$/);
    await expect(page.getByText("下载成功!")).toBeVisible();
    await expect(viewer).toHaveCount(0);
  });

  test("全景照片在全景视图里打开，可以分享到微信；拿不到分享id就不分享", async ({ page, control }) => {
    const shares = async () => (await control.outbox()).filter(({ kind }) => kind === "wechat_share");
    await openHistory(page, "D020001");
    await chooseDay(page, 5);
    const photo = button(page, `照片 ${written(5)} 23:00`);
    const moment = new Date(year, month - 1, 5, 23).getTime() / 1000;
    await scrollTo(photo, 200);
    await photo.tap();
    await expect(page.getByRole("heading", { name: "全景视图" })).toBeVisible();
    await page.keyboard.press("Escape");

    await control.answer({ path: "/v1/data/share/D020001/2", body: REFUSED });
    await longPress(photo);
    await button(page, "分享给朋友").tap();
    await expect(page.getByText(REFUSED.msg)).toBeVisible();

    await longPress(photo);
    await button(page, "分享到朋友圈").tap();
    await expect.poll(shares).toMatchObject([
      {
        body: {
          title: "全景监测仪1·全景监测仪",
          scene: 1,
          thumbImageUrl: expect.stringContaining(`${moment}.jpg?x-oss-process=image/resize,m_fixed,h_100,w_100`),
          webpageUrl: expect.stringContaining(`/traceV3/#/share720?id=D020001-share-${moment}`),
        },
      },
    ]);
  });
});
