import type { Page } from "@playwright/test";
import sharp from "sharp";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  heading,
  openRoute,
  RECORDED,
  radio,
  scan,
  shownRoute,
  signIn,
  signInAtTools,
  test,
} from "./support";
import { scanPicture } from "./support/scan";

const PHONE = { longitude: 116.5, latitude: 39.8 };
const TESTED = "/v1/device/back/admin/device/test/device/list";

const binds = (control: ControlClient) => control.queries("/v1/device/config/bind/**");

/** The scanner drops a code that comes too soon after the last. */
const scanUntil = (page: Page, name: string, title: string) =>
  expect(async () => {
    if (!(await heading(page, title).isVisible())) await scan(page, name);
    await expect(heading(page, title)).toBeVisible({ timeout: 3000 });
  }).toPass();

test("扫新网关的标签，起好名字绑定，再给它配网；密码不离开页面", async ({ page, control }) => {
  await signIn(page, 3, { common: { initTabKey: "TabDevice" } });
  await button(page, "添加设备").first().click();
  await expect(page.getByText("无法使用摄像头，请从相册选择二维码")).toBeVisible();

  const blank = sharp({ create: { width: 80, height: 80, channels: 3, background: "white" } });
  await scanPicture(page, await blank.png().toBuffer());
  await expect(page.getByText("无法识别该图片")).toBeVisible();
  await button(page, "确定").click();

  await scan(page, "camera");
  await field(page, "设备名称").fill("不要的名字");
  await button(page, "关闭").click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await scanUntil(page, "gateway-2", "网关基本信息");
  await expect(field(page, "设备名称")).toHaveValue("网关9001");
  await expect(button(page, "序列号 SN24049001")).toBeVisible();
  await expect(page.getByText("软件版本")).toHaveCount(0);
  await field(page, "设备名称").fill("1号棚#2");
  await control.answer({ path: "/v1/device/config/bind/**", body: { code: 500, msg: "服务繁忙" } });
  await button(page, "确认").click();
  await expectToast(page, "服务繁忙");
  await scanUntil(page, "gateway-2", "网关基本信息");
  await expect(field(page, "设备名称")).toHaveValue("1号棚#2");
  await button(page, "确认").click();

  await page.getByText("Wi-Fi密码:").click();
  await expect(page.getByLabel("Wi-Fi密码")).toBeFocused();
  await page.keyboard.type("tomato42");
  await radio(page, "组播").click();
  for (const code of [-2, 0]) await control.answer({ path: "/__demo/outbox/wifi_provision", body: { code } });
  await button(page, "确认").click();
  await expect(page.getByText("设备不支持 5G Wifi")).toBeVisible();
  await button(page, "确认").click();
  await expectToast(page, "配网失败，请检查密码和设备后重试");
  await expect(page.getByText("设备不支持 5G Wifi")).toBeHidden();
  await button(page, "确认").click();
  await expectToast(page, "配置成功!");
  expect((await control.outbox()).at(-1)?.body).toEqual({ ssid: "KOLMIRA-Demo" });
  expect(JSON.stringify(await control.requests())).not.toContain("tomato42");

  await expect(heading(page, "Wi-Fi配网")).toHaveCount(0);
  await button(page, "返回").click();
  await page.getByRole("button", { name: /网关/ }).click();
  await expect(page.getByText("1号棚#2")).toBeVisible();
});

test("绑定到了、答复却丢了，不用再扫一次", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "QRCodeScanner");
  await scan(page, "camera");
  await field(page, "设备名称").fill("杆顶相机");
  await page.route(/config\/bind/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, "确认").click();
  await page.getByRole("alertdialog", { name: "发送失败" }).getByRole("button", { name: "确认" }).click();
  await expectToast(page, "添加成功!");
});

test.describe("知道手机在哪里", () => {
  test.use({ geolocation: PHONE, permissions: ["geolocation"] });

  test("节点放到查到的地址，绑在网关下；下一台从同一个点开始", async ({ page, control }) => {
    await signInAtTools(page);
    await openRoute(page, "DeviceDetail", { deviceID: "D040003", deviceType: 4 });
    await button(page, "绑定Node").click();
    await scan(page, "node");
    await button(page, "下一步").click();
    await expect(field(page, "请输入查找地址")).toHaveValue(/丰收路/);

    await button(page, "显示附近设备").click();
    const found = page.waitForResponse(/geocoder.*address=/);
    await field(page, "请输入查找地址").fill("溪口农场");
    await (await found).finished();
    await page.keyboard.press("Escape");
    await button(page, "关闭").click();
    await expect(page.getByRole("dialog")).toHaveCount(0);

    // The phone gives no new position, so the kept point stays.
    await page.evaluate(() => {
      navigator.geolocation.getCurrentPosition = () => {};
    });
    await scan(page, "node");
    await button(page, "下一步").click();
    await expect(button(page, "隐藏附近设备")).toBeVisible();
    await expect(field(page, "请输入查找地址")).toHaveValue("");
    await button(page, "下一步").click();

    await expect.poll(() => shownRoute(page)).toMatchObject({ name: "DeviceDetail", params: { deviceID: "D059001" } });
    const farm = await control.api<{ gpsx: number; gpsy: number }>(1, "GET", "/v1/farm/farm/v2/base/info/F5");
    const [bind] = await binds(control);
    expect(bind).toMatchObject({ device_name: "电池节点9001", parent_id: "D040003" });
    expect(Number(bind?.gps_x)).toBeCloseTo(farm.data.gpsy, 3);
    expect(Number(bind?.gps_y)).toBeCloseTo(farm.data.gpsx, 3);

    await button(page, "返回").click();
    await expect(heading(page, "二维码扫描")).toBeVisible();
    await button(page, "返回").click();
    await expect(page.getByText("电池节点9001")).toBeVisible();
  });

  test("刚输完地址就按下一步，也绑在那个地址", async ({ page, control }) => {
    await signInAtTools(page);
    await openRoute(page, "QRCodeScanner");
    await scan(page, "video");
    await button(page, "下一步").click();
    await expect(field(page, "请输入查找地址")).toHaveValue(/丰收路/);
    await field(page, "请输入查找地址").fill("昌平");
    await button(page, "下一步").click();
    await expectToast(page, "添加成功!");
    const [bind] = await binds(control);
    expect([Number(bind?.gps_y), Number(bind?.gps_x)]).toEqual([expect.closeTo(116.41, 2), expect.closeTo(40.22, 2)]);
  });

  test("跳过就用手机的位置，等的时候再按也只绑一次", async ({ page, control }) => {
    await signInAtTools(page);
    await openRoute(page, "QRCodeScanner");
    await scan(page, "video");
    await button(page, "下一步").click();
    await expect(field(page, "请输入查找地址")).toHaveValue(/丰收路/);
    const answer = await page.evaluateHandle(() => {
      const waiting: PositionCallback[] = [];
      navigator.geolocation.getCurrentPosition = (tell) => void waiting.push(tell);
      return waiting;
    });
    await button(page, "跳过").dblclick();
    await expect(page.getByText("请稍作等待")).toBeVisible();
    await answer.evaluate((waiting) => {
      for (const tell of waiting) tell({ coords: { longitude: 116.4, latitude: 39.9 } } as GeolocationPosition);
    });

    await expect.poll(() => shownRoute(page)).toMatchObject({ name: "Tools" });
    expect(await binds(control)).toEqual([{ device_name: "视频监控9001", gps_x: "39.9", gps_y: "116.4" }]);
  });
});

test("不给定位权限时跳过：先答完提示再绑节点，返回时不会再遇到它", async ({ page, control }) => {
  const refusal = page.getByText("请前往授权本应用定位所需权限");
  await signInAtTools(page);
  await openRoute(page, "DeviceDetail", { deviceID: "D040003", deviceType: 4 });
  await button(page, "绑定Node").click();
  await scan(page, "node");
  await button(page, "下一步").click();
  await button(page, "取消").click();
  await expect(refusal).toHaveCount(0);

  await button(page, "跳过").click();
  await expect(refusal).toBeVisible();
  await button(page, "取消").click();
  await expect(button(page, "所属网关 D040003")).toBeVisible();
  expect(await binds(control)).toMatchObject([{ gps_x: "39.8395224503", gps_y: "116.472675539" }]);
  await button(page, "返回").click();
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "QRCodeScanner" });
});

test("名片交给要它的页面；电脑登录码确认后连扫码页一起关掉", async ({ page }) => {
  await signInAtTools(page);
  const calls = await openRoute(page, "QRCodeScanner", { callback: RECORDED });
  await scan(page, "user");
  await expect.poll(() => calls).toEqual([[{ nick_name: "小农户", user_id: "42" }]]);
  await expect(heading(page, "二维码扫描")).toHaveCount(0);

  await openRoute(page, "QRCodeScanner");
  await scan(page, "console");
  await button(page, "登录").click();
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "Tools" });
});

test("测试员按类型和名称找设备，点开它的详情", async ({ page, control }) => {
  await signIn(page, 4, { common: { initTabKey: "HardwareTest" } });
  await expect(page.getByText("田间监测仪5001")).toBeVisible();
  await button(page, "设备类型").click();
  await page.getByRole("slider").press("End");
  await page.getByRole("dialog").getByRole("button", { name: "确定" }).click();
  await expect(page.getByText("没有找到测试中的设备")).toBeVisible();

  await button(page, "视频监控").click();
  await page.getByRole("slider").press("Home");
  await page.getByRole("dialog").getByRole("button", { name: "确定" }).click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(button(page, "全部")).toBeVisible();
  await field(page, "设备名称").fill("灯5003");
  await page.keyboard.press("Enter");
  await expect(page.getByText("我是底线")).toBeVisible();
  expect(await control.queries(TESTED)).toMatchObject([
    { page_no: "0", page_size: "50", device_name: "", device_type: "" },
    { device_type: "12" },
    { device_type: "" },
    { page_no: "0", device_name: "灯5003" },
  ]);

  await page.getByText("虫情灯5003").click();
  expect((await shownRoute(page)).params).toEqual({ deviceID: "D135003", deviceType: 13, index: 0 });
});
