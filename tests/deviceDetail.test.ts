import type { Page } from "@playwright/test";
import { deviceRef } from "./screens/samples";
import {
  button,
  expect,
  expectToast,
  field,
  hold,
  holdBack,
  openDeviceTab,
  openRoute,
  scrollTo,
  shown,
  shownRoute,
  signInAtTools,
  slide,
  test,
} from "./support";

const REFUSED = { code: 500, msg: "服务器忙" };
const PROPERTY = "/v1/device/config/pro/out/**";

test.use({ hasTouch: true, permissions: ["clipboard-read", "clipboard-write"] });

const title = (page: Page) => page.getByRole("heading", { level: 1 });
const goBack = (page: Page) => button(page, "返回").tap();
const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

const openDetail = (page: Page, deviceID: string) =>
  openRoute(page, "DeviceDetail", { deviceID, deviceType: deviceRef(deviceID).device_type });

async function pickDay(page: Page, entry: string, day: number) {
  await button(page, entry).tap();
  await button(page, new RegExp(`月${day}日$`))
    .first()
    .tap();
  await button(page, "确定").tap();
}

test("从列表第一行进来改名：被拒绝时不变，成功后标题和列表都跟着改", async ({ page, control }) => {
  const name = "1号棚#2&东";
  await openDeviceTab(page);
  await button(page, /^虫情灯/).tap();
  await button(page, "示范棚虫情灯").tap();
  await expect(button(page, "设备电量 1%")).toBeVisible();
  await expect(button(page, "平台状态")).toHaveCount(0);

  await control.answer({ path: "/v1/device/config/name/**", body: REFUSED });
  await button(page, "设备名称 示范棚虫情灯").tap();
  await field(page, "修改设备名称").fill(name);
  await button(page, "完成").tap();
  await expectToast(page, REFUSED.msg);
  await field(page, "修改设备名称").press("Enter");
  await expect(title(page)).toHaveText(name);
  expect(await control.queries("/v1/device/config/name/D130001/13")).toEqual([{ name }, { name }]);
  // Once to show it, and once to see what the refusal was about.
  expect(await control.count(PROPERTY)).toBe(2);

  await goBack(page);
  await expect(button(page, name)).toBeVisible();
});

test("没加载出来时没有菜单；重试后能复制编号、看二维码、重析地址、看电量", async ({ page, control }) => {
  await signInAtTools(page);
  await control.answer({ path: PROPERTY, body: REFUSED });
  await openDetail(page, "D050001");
  await expect(shown(page, "加载失败")).toBeVisible();
  await expect(button(page, "二维码")).toHaveCount(0);
  await expect(button(page, "设备数据")).toBeDisabled();
  await button(page, "重试").tap();

  await hold(button(page, "序列号 SN24050001"), () => expect(shown(page, "已复制到剪切板")).toBeVisible());
  expect(await clipboard(page)).toBe("SN24050001");

  await button(page, "重析地址").tap();
  await expectToast(page, "重析成功");

  await button(page, "二维码").tap();
  await expect(page.getByRole("img", { name: "设备二维码" })).toBeVisible();
  await button(page, "复制设备编号").tap();
  await expectToast(page, "已复制到粘贴板");
  expect(await clipboard(page)).toBe("D050001");
  await goBack(page);

  await button(page, "二维码").hover();
  await page.mouse.wheel(0, -2000);
  await button(page, "设备电量 6.7V").tap();
  await expect
    .poll(() => shownRoute(page))
    .toMatchObject({
      name: "DeviceBatteryAndSignalAnalyse",
      params: { title: "电量", dataType: "battery_level", unit: "v", device: deviceRef("D050001") },
    });
});

test("网关的节点：在详情页和完整列表里解绑，不漏节点，各处都跟着更新", async ({ page, control }) => {
  const node = (n: number) => button(page, `电池节点${n}`);
  async function unbind(n: number, question: string) {
    await slide(node(n), [-140, 0]);
    await button(page, `删除电池节点${n}`).tap();
    await expect(shown(page, question)).toBeVisible();
    await button(page, "确认").tap();
  }
  const overviews = () => control.count("/v1/device/config/menu");

  await openDeviceTab(page);
  await expect(shown(page, /\/\d+ 在线/).first()).toBeVisible();
  const before = await overviews();
  await openDetail(page, "D040001");
  await node(2).tap();
  await expect(button(page, "所属网关 D040001")).toBeVisible();
  await goBack(page);

  await unbind(2, "是否删除节点 电池节点2 ?");
  await expectToast(page, "删除成功");
  await expect(node(3)).toBeVisible();
  await expect.poll(overviews).toBe(before + 1);

  await button(page, "更多").first().tap();
  await expect(title(page)).toHaveText("已绑节点");
  await unbind(3, "是否删除 电池节点3 ?");
  await expectToast(page, "删除成功！");
  await expect.poll(overviews).toBe(before + 2);
  await scrollTo(node(22), 300);
  await goBack(page);
  await expect(node(4)).toBeVisible();

  await button(page, "绑定Node").tap();
  await expect
    .poll(() => shownRoute(page))
    .toMatchObject({
      name: "QRCodeScanner",
      params: { specifyDeviceType: [5, 6], gatewayInfoCache: { device_id: "D040001" } },
    });
});

test("安装相片：上传完才能保存，再进来看到的是存下的", async ({ page, control }) => {
  const SAVE = "/v1/device/common/environment/location/image";
  await signInAtTools(page);
  await openDetail(page, "D010001");
  await button(page, "安装相片").tap();
  await button(page, "图片1").tap();
  await button(page, "删除").tap();

  const finishUpload = await holdBack(page, /\/oss\/.*kolmira/);
  const chooser = page.waitForEvent("filechooser");
  await button(page, "添加图片4").tap();
  await button(page, "相册").tap();
  await (await chooser).setFiles("src/assets/app/icon.png");
  await expect(button(page, "图片4，正在上传")).toBeVisible();
  await button(page, "保存").tap();
  await expectToast(page, "图片上传中，请稍后操作");
  expect(await control.count(SAVE)).toBe(0);

  await control.answer({ method: "GET", path: "/oss/**", delay_ms: 600_000, times: null });
  await finishUpload();
  await expect(button(page, "图片4")).toBeVisible();
  // Its stored copy has not come.
  const photo = button(page, "图片4").locator("img");
  expect(await photo.evaluate((picture: HTMLImageElement) => picture.naturalWidth)).toBeGreaterThan(0);
  await control.clearAnswers();
  await button(page, "保存").click();
  await expectToast(page, "保存成功!");
  expect((await control.requests({ path: SAVE }))[0]?.body).toEqual({
    ...deviceRef("D010001"),
    environment_location_image: expect.stringMatching(/^\["http[^"]+place-1-2.jpg","http[^"]+kolmira\/1\/[^"]+"\]$/),
  });

  await button(page, "安装相片").tap();
  await expect(page.locator('img[src*="/kolmira/1/"]')).toBeVisible();
  await expect(button(page, /^图片\d$/)).toHaveCount(2);
});

test("改了设备位置，再进来从新位置开始", async ({ page, control }) => {
  await signInAtTools(page);
  await openDetail(page, "D050001");
  await button(page, "设备位置").tap();
  await expect(field(page, "地址")).toHaveValue(/^北京市(?!昌平)/);
  await button(page, "修改").click();
  await expect(button(page, "保存")).toBeVisible();
  const found = page.waitForResponse(/geocoder.*address=/);
  await field(page, "地址").fill("昌平");
  await (await found).finished();
  await button(page, "保存").click();
  await expectToast(page, "保存成功");
  await goBack(page);

  await button(page, "设备位置").tap();
  await expect(field(page, "地址")).toHaveValue(/^北京市昌平区/);
  expect(await control.count(PROPERTY)).toBe(1);
});

test("设备日志：两个日期都选好、先后没错，才按整天查", async ({ page, control }) => {
  const ranges = async () =>
    (await control.queries("/v1/device/log")).map((query) => [query.start_time, query.end_time]);
  await signInAtTools(page);
  await openDetail(page, "D010001");
  await button(page, "设备日志").tap();
  await expect(title(page)).toHaveText("设备日志(示范棚监测仪)");

  await pickDay(page, "开始日期", 16);
  await pickDay(page, "结束日期", 15);
  await expectToast(page, "结束时间不能小于开始时间");
  await expect(shown(page, "设备上线").first()).toBeVisible();
  expect(await ranges()).toEqual([["", ""]]);

  await pickDay(page, await button(page, /-15$/).innerText(), 16);
  await expect.poll(ranges).toEqual([
    ["", ""],
    [expect.stringMatching(/-16 00:00:00$/), expect.stringMatching(/-16 23:59:59$/)],
  ]);
});

test("设备检测：按服务器的顺序列出；重新检测先清空，失败后还能再试", async ({ page, control }) => {
  const titles = shown(page, /^(传感数据|配置状态|充电状态|检测项)$/);
  await signInAtTools(page);
  await openRoute(page, "DeviceMeasuring", { device: deviceRef("D050001") });
  await expectToast(page, "检测完成!");
  await expect(titles).toHaveText(["传感数据", "配置状态", "充电状态", "检测项"]);

  await control.answer({ path: "/v1/device/common/healthy/**", body: REFUSED });
  const answer = await holdBack(page, /healthy/);
  await button(page, "重新检测").tap();
  await expect(page.getByRole("progressbar", { name: "检测中" })).toBeVisible();
  await expect(titles).toHaveCount(0);
  await answer();
  await expectToast(page, REFUSED.msg);
  await button(page, "重试").tap();
  await expect(titles).toHaveCount(4);
});

test("管理员改平台状态，再进来看到的是存下的", async ({ page, control }) => {
  await signInAtTools(page, 7);
  await openDetail(page, "D015001");
  await button(page, "平台状态").tap();
  await button(page, "平台状态 测试中").tap();
  await button(page, "已出货").tap();
  await button(page, "保存").tap();
  await expectToast(page, "出货时间不能为空");

  await pickDay(page, "出货时间 未设置", 15);
  await field(page, "质保年限").fill("2.55年");
  await expect(field(page, "质保年限")).toHaveValue("2.5");
  const day = await shown(page, /^\d{4}-\d\d-15$/).innerText();
  await button(page, "保存").tap();

  await button(page, "平台状态").tap();
  await expect(button(page, `出货时间 ${day}`)).toBeVisible();
  const [year = 0, month = 0] = day.split("-").map(Number);
  const saves = await control.requests({ path: "/v1/device/back/admin/device/platform/qa/D015001/1" });
  expect(saves.map(({ body }) => body)).toEqual([
    { platform_status: 0, start_qa_time: Date.UTC(year, month - 1, 15), qa_time_period: 2.5 },
  ]);
});
