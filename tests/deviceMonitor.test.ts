import type { Locator, Page } from "@playwright/test";
import { button, expect, expectToast, holdBack, openDevice, openRoute, test, turnWheel } from "./support";

const REFUSED = { code: 500, msg: "服务器忙" };
const LATEST = "/v1/data/collection/v2/latest";
const RELATION = "/v1/device/common/open/notice/info/**";

const loaded = (page: Page, id: string) => expect(page.getByText(`设备ID：${id}`)).toBeVisible();

async function scrollBy(page: Page, distance: number) {
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, distance);
}

/** Switches a mode of the panorama on. The sheet's strip lies over its button and takes the click, if that is short. */
const tapThroughStrip = (mode: Locator) =>
  expect(async () => {
    await mode.click({ force: true });
    await expect(mode).toBeChecked({ timeout: 2000 });
  }).toPass();

/** Such as "2024/05/01". */
const daysAgo = (days: number) =>
  new Date(Date.now() - days * 86_400_000).toLocaleDateString("zh-CN", {
    year: "numeric",
    month: "2-digit",
    day: "2-digit",
  });

test("离线设备的页面写明离线，旧的数值不像新的", async ({ page }) => {
  const latest = page.getByRole("group", { name: "最新数据" });
  const value = latest.getByText(/^[\d.]+ ℃$/).first();

  await openDevice(page, "D010001");
  await expect(page.getByText("在线", { exact: true })).toBeVisible();
  await expect(value).toHaveCSS("color", "rgb(0, 0, 0)");

  await openDevice(page, "D010002");
  await expect(latest.getByText("离线")).toBeVisible();
  await expect(value).not.toHaveCSS("color", "rgb(0, 0, 0)");
});

test("每种设备只显示它该有的内容", async ({ page }) => {
  test.slow();
  const marks = {
    曲线: page.getByRole("img", { name: "今日曲线" }),
    评论: button(page, "查看评论"),
    节点: button(page, "选择节点"),
    传感器: page.getByText(/^编号:/),
    时景: page.getByRole("heading", { name: "全天时景" }),
    统计: button(page, "统计分析"),
    历史: button(page, "历史数据"),
    积温: button(page, "积温"),
    共享: page.getByRole("switch", { name: "共享设备" }),
    分享: button(page, "分享设备"),
    关注: button(page, /^(取消)?关注$/),
  };
  const shown = async () => {
    const found = await Promise.all(Object.entries(marks).map(async ([name, mark]) => (await mark.count()) && name));
    return found.filter(Boolean).join(" ");
  };

  for (const [id, expected] of Object.entries({
    D010001: "曲线 评论 时景 统计 历史 积温 共享 分享",
    D020001: "曲线 评论 时景 统计 历史 积温 共享 分享",
    D030001: "曲线 评论 统计 历史 共享 分享",
    D040001: "节点 传感器 统计 历史 共享",
    D050001: "传感器 统计 历史 分享",
    D060001: "传感器 统计 历史 分享",
    D090001: "曲线 评论 统计 历史 共享 分享",
    D100001: "评论 时景 历史 共享 分享",
    D110001: "传感器 统计 历史 共享 分享",
    D120001: "评论 统计 历史 共享 分享",
    D130001: "曲线 评论 统计 历史 共享 分享",
    D140001: "评论 传感器 统计 历史 共享 分享",
    D150001: "评论 统计 历史 共享 分享",
    D011001: "曲线 评论 时景 统计 历史 积温 共享 分享",
    D011201: "曲线 评论 时景 统计 历史 积温 分享 关注",
  })) {
    await openDevice(page, id);
    await loaded(page, id);
    await expect.poll(shown, { message: id }).toBe(expected);
  }
});

test("最新数据：主数值、今天的最高最低和其余数值，照片地址和空键不算数值", async ({ page, control }) => {
  const now = Math.floor(Date.now() / 1000);
  const latest = { "-1": 7, 0: now - 200, 1: 23.456, 2: 61, 12: "film.mp4", 14: 1 };
  const data_list = [latest, { 0: now - 201, 1: null }, { 0: now - 202, 1: 9 }];
  await control.answer({ path: LATEST, body: { code: 200, data: latest }, times: null });
  await control.answer({ path: "/v1/data/collection/v2/history", body: { code: 200, data: { data_list } } });
  await openDevice(page, "D130001");

  const block = page.getByRole("group", { name: "最新数据" });
  await expect(block).toHaveText(/^23\.456 ℃空气温度\d分钟前 更新23\.456℃9℃.*:0061 %空气湿度开开关状态$/);
  expect(await control.queries("/v1/data/collection/v2/history")).toEqual([
    expect.objectContaining({ start_time: `${daysAgo(0)} 00:00:00`, page_no: "0", page_size: "86400" }),
  ]);
});

test("底栏随滚动一点一点升起，回到顶上又藏起来", async ({ page }) => {
  await openDevice(page, "D010001");
  await loaded(page, "D010001");
  const risen = async () => Math.round(844 - ((await page.getByRole("toolbar").boundingBox())?.y ?? 0));

  for (const [distance, height] of [
    [20, 20],
    [300, 54],
    [-1000, 0],
  ] as const) {
    await scrollBy(page, distance);
    await expect.poll(risen).toBe(height);
  }

  // The keyboard's focus brings it up, and it still goes down again.
  await button(page, /^关注者/).focus();
  await expect.poll(risen).toBe(54);
  await scrollBy(page, -1000);
  await expect.poll(risen).toBe(0);
});

test("访客关注、点赞再取消，数字回到原样；被拒绝时什么都不变", async ({ page, control }) => {
  await openDevice(page, "D011201");
  await loaded(page, "D011201");
  await scrollBy(page, 300);
  const press = async (name: string, note: string) => {
    await button(page, name).click();
    await expectToast(page, note);
  };

  await press("关注", "关注成功!");
  await press("点赞 0", "点赞成功!");
  await expect(button(page, "关注者 1")).toBeVisible();
  const [follow] = await control.requests({ method: "POST", path: "/v1/device/notice/**" });
  expect(follow).toMatchObject({ path: "/v1/device/notice/D011201/1/0", body: {} });

  await control.answer({ method: "DELETE", path: "/v1/device/interaction/praise/*", body: REFUSED });
  await press("已点赞 1", REFUSED.msg);
  await press("已点赞 1", "已取消点赞!");
  await press("取消关注", "已取消关注!");
  await expect(page.getByRole("toolbar")).toHaveText("001");
});

test("关系没加载出来时不显示数字，仍然可以关注", async ({ page, control }) => {
  await control.answer({ path: RELATION, body: REFUSED });
  await openDevice(page, "D011201");
  await expect(page.getByRole("toolbar")).toHaveText("------");

  await button(page, "关注").click();
  await expectToast(page, "关注成功!");
  expect(await control.requests({ method: "POST", path: "/v1/device/notice/D011201/1/0" })).toHaveLength(1);
});

test("设备信息没加载出来可以重试", async ({ page, control }) => {
  await control.answer({ path: "/v1/device/common/name/**", body: REFUSED });
  await openDevice(page, "D130001");
  await expect(button(page, "历史数据")).toBeDisabled();

  await button(page, "重试").click();
  await loaded(page, "D130001");
  await expect(button(page, "历史数据")).toBeEnabled();
});

test("答复是空的或不成样子，页面照样打开", async ({ page, control }) => {
  test.slow();
  for (const data of [null, "乱码", [null, {}]]) {
    await control.clearAnswers();
    for (const path of ["/v1/data/**", RELATION, "/v1/device/common/name/**", "/v1/device/interaction/**"])
      await control.answer({ path, body: { code: 200, data }, times: null });
    for (const id of ["D010001", "D040001", "D140001"]) {
      await openDevice(page, id);
      await expect(page.getByText(/^(暂无|编号)/).first()).toBeVisible();
      await expect(page.getByRole("toolbar")).toHaveText("000");
    }
  }
});

test("共享开关和范围一起保存，被拒绝就退回去", async ({ page, control }) => {
  const path = "/v1/device/config/D090001/9/authority/set";
  const toggle = page.getByRole("switch", { name: "共享设备" });
  const range = (name: string) => page.getByRole("checkbox", { name });
  await openDevice(page, "D090001");

  await toggle.click();
  await range("一周").click();
  await expect(range("一周")).toBeChecked();

  await control.answer({ path, query: { open_range: "3" }, body: REFUSED });
  await range("一月").click();
  await expectToast(page, REFUSED.msg);
  await expect(range("一周")).toBeChecked();

  await control.answer({ path, query: { open_status: "0" }, body: { code: 500, msg: "不能关闭" } });
  await toggle.click();
  await expectToast(page, "不能关闭");
  await expect(toggle).toBeChecked();
  await expect(range("一周")).toBeChecked();

  const sent = (await control.queries(path)).map(({ open_status, open_range }) => `${open_status}/${open_range}`);
  expect(sent).toEqual(["1/0", "1/2", "1/3", "0/2"]);
});

test("全天时景：只共享一天的设备，访客只看到昨天", async ({ page, control }) => {
  for (const [id, days] of Object.entries({ D011201: 1, D011202: 7, D020001: 7 })) {
    await control.clearRequests();
    await control.answer({ path: RELATION, delay_ms: 300 });
    await openDevice(page, id);

    await expect(button(page, /的全天时景$/)).toHaveCount(days);
    expect(await control.queries("/v1/data/collection/v2/video")).toEqual([
      expect.objectContaining({ start_time: `${daysAgo(days)} 00:00:00`, end_time: `${daysAgo(1)} 23:59:59` }),
    ]);
  }

  await button(page, `播放 ${daysAgo(3).slice(5)} 的全天时景`).click();
  await expectToast(page, "视频不存在");
});

test("评论可以点赞，删掉自己唯一的一条后显示暂无评论", async ({ page }) => {
  await openDevice(page, "D020001");
  await button(page, /^点赞.*\(2\)/).click();
  await expect(page.getByText("(3)")).toBeVisible();

  await button(page, "删除").click();
  await button(page, "确认").click();
  await expect(page.getByText("暂无评论")).toBeVisible();
  await expect(button(page, "评论 0")).toBeAttached();
});

test("全景跟着鼠标和两根手指动，轻点图标切换模式", async ({ page, control, context }) => {
  const photo = 'https://example.invalid/a");alert(1);//.jpg';
  await page.route("https://example.invalid/**", (route) => route.abort());
  await control.answer({ path: LATEST, merge: { data: { 11: photo } }, times: null });
  await openDevice(page, "D020001");
  const calls = page.frameLocator('iframe[title="全景照片"]').locator("#received");
  await expect(calls).toHaveText(photo);
  // The picture and the values share an answer: a browser would ask the second question only after the first.
  expect(await control.count(LATEST)).toBe(1);

  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(100, 350);
  await page.mouse.up();
  await expect(calls).toContainText("beginDrag lookAt 24 -12 dragEnd");

  const planet = page.getByRole("switch", { name: "小行星视角" });
  await tapThroughStrip(planet);
  await planet.press("Space");
  await expect(calls).toHaveText(/enterPlanet\s+exitPlanet/);
  await expect(page.getByRole("switch", { name: "陀螺仪" })).not.toBeChecked();

  const screen = await context.newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...heights: number[]) =>
    screen.send("Input.dispatchTouchEvent", { type, touchPoints: heights.map((y, id) => ({ id, x: 150, y })) });
  await touch("touchStart", 200, 500);
  await touch("touchMove", 200, 460);
  await touch("touchMove", 200, 380);
  await touch("touchEnd");
  await expect(calls).toHaveText(/zoomto 8\s+dragEnd/);
  await expect(page.getByRole("toolbar")).not.toBeInViewport();
});

test("两台设备的页面叠在一起：各看各的数据，轻点只到上面那一页", async ({ page, control }) => {
  const planet = page.getByRole("switch", { name: "小行星视角" });
  await control.answer({ path: LATEST, merge: { data: { 11: "https://example.invalid/a.jpg" } }, times: null });
  await page.route("https://example.invalid/**", (route) => route.abort());
  await openDevice(page, "D020001");
  await expect(planet).toBeVisible();

  await openRoute(page, "DeviceMonitor", { device: { device_id: "D020002", device_type: 2 } });
  await expect(page.getByRole("heading", { name: "全景监测仪1" })).toHaveCount(0);
  await loaded(page, "D020002");
  await tapThroughStrip(planet);

  await button(page, "返回").click();
  await expect(page.getByRole("heading", { name: "全景监测仪1" })).toBeVisible();
  await expect(planet).not.toBeChecked();
  const asked = (await control.queries("/v1/data/collection/v2/history")).map(({ device_id }) => device_id);
  expect(asked).toEqual(["D020001", "D020002"]);
});

test("全景页面没打开时，点一下再试", async ({ page }) => {
  await page.route("**/panoViewer2.html*", (route) => route.fulfill({ status: 503, body: "忙" }), { times: 1 });
  await openDevice(page, "D020001");
  const retry = button(page, "重试");
  await expect(retry).toBeVisible();
  await expect(async () => {
    if (await retry.isVisible()) await retry.click({ force: true });
    await expect(page.getByRole("switch", { name: "陀螺仪" })).toBeVisible({ timeout: 2000 });
  }).toPass();
});

test("照片还在路上就说在加载，不是一片黑", async ({ page }) => {
  const letThrough = await holdBack(page, /resize,w_1\d{3}/);
  await openDevice(page, "D010001");
  await loaded(page, "D010001");
  const loading = page.getByRole("progressbar", { name: "加载中" }).filter({ visible: true });
  await expect(loading).toHaveCount(1);
  await letThrough();
  await expect(loading).toHaveCount(0);
});

test("照片没加载出来就直说，不一直转圈；后来到了照样显示", async ({ page }) => {
  await page.route(/resize,w_1\d{3}/, (route) => route.abort(), { times: 1 });
  await openDevice(page, "D010001");
  await loaded(page, "D010001");
  const failure = page.getByText("照片加载失败");
  await expect(failure).toBeVisible();
  await expect(page.getByRole("progressbar", { name: "加载中" }).filter({ visible: true })).toHaveCount(0);
  await expect(failure).toBeHidden();
});

test("宽幅照片跟着手走，作物相机写着采集时间", async ({ page }) => {
  await openDevice(page, "D100001");
  await expect(page.getByText(/^采集时间: \d{4}\/\d\d\/\d\d \d\d:\d\d$/)).toBeVisible();
  const caption = await page.getByText(/^采集时间: /).elementHandle();
  // From the caption, which stays where it is on the page, also while that still slides in.
  const left = () =>
    page
      .getByRole("img", { name: "最新照片" })
      .evaluate(
        (photo, fixed) => photo.getBoundingClientRect().x - (fixed?.getBoundingClientRect().x ?? Number.NaN),
        caption,
      );
  await button(page, "返回").hover();
  const before = await left();

  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(260, 200);
  await page.mouse.up();
  await expect.poll(left).toBeCloseTo(before + 60);
});

test("导航带上编码过的名字；没有位置就说跳转失败", async ({ page, control }) => {
  const showWay = async (id: string) => {
    await openDevice(page, id);
    await button(page, /^导航到北京/).click();
    await button(page, "高德地图").click();
  };

  await showWay("D010004");
  await expect
    .poll(async () => JSON.stringify(await control.outbox()))
    .toMatch(new RegExp(`poiname=${encodeURIComponent('棚&lat=1#2/"甲"50%')}&lat=\\d\\d\\.\\d+&lon=\\d{3}\\.`));

  await showWay("D010006");
  await expect(page.getByText("抱歉，跳转失败")).toBeVisible();
});

test("网关下选一个节点，历史数据问的是那个节点的传感器", async ({ page, control }) => {
  await openDevice(page, "D040004");
  await turnWheel(button(page, "选择节点"), 1);
  await expect(page.getByRole("heading", { name: "电池节点47" })).toBeVisible();
  expect(await control.queries(LATEST)).toEqual([{ device_type: "4", gate_id: "D040004" }]);

  await button(page, "历史数据").first().click();
  await expect
    .poll(async () => (await control.queries("/v1/data/collection/v2/history/dynamic"))[0])
    .toMatchObject({ device_type: "5", node_id: "D050047", sensor_version: expect.stringMatching(/^S\d+$/) });
});

test("断线后网关的节点换了次序，看的还是选中的那个", async ({ page, control }) => {
  await openDevice(page, "D040004");
  await turnWheel(button(page, "选择节点"), 1);
  const node = page.getByRole("heading", { name: "电池节点47" });
  await expect(node).toBeVisible();
  await page.route(/v2\/latest/, async (route) => {
    const answer = await (await route.fetch()).json();
    await route.fulfill({ json: { ...answer, data: answer.data.toReversed() } });
  });
  const answered = page.waitForResponse(/v2\/latest/);
  await control.closeSockets();
  await (await answered).finished();
  await button(page, "选择节点").click();
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(node).toBeVisible();
});

test("今日曲线的左边不切到任何一个标签", async ({ page }) => {
  await openDevice(page, "D010001");
  const cutLabels = () =>
    page.getByRole("img", { name: "今日曲线" }).evaluate((curve) => {
      const edge = curve.closest("[tabindex]")?.getBoundingClientRect().left ?? Number.NaN;
      const boxes = [...curve.querySelectorAll("text")].map((text) => text.getBoundingClientRect());
      return boxes.filter(({ left, right }) => !(left >= edge || right <= edge)).length;
    });
  await expect.poll(cutLabels).toBe(0);
});
