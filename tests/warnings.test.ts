import type { Locator, Page } from "@playwright/test";
import { deviceRef } from "./screens/samples";
import {
  box,
  button,
  type ControlClient,
  doubleTap,
  expect,
  expectToast,
  field,
  heading,
  hold,
  holdBack,
  openRoute,
  RECORDED,
  scrollTo,
  sheet,
  shown,
  shownRoute,
  signInAtTools,
  slide,
  test,
  turnWheel,
} from "./support";

const DEVICE = deviceRef("D010001");
const LAND = { landID: "L101", landName: "1号番茄地", farmID: "F1", callback: RECORDED };
const LAND_API = "/v1/intelligent/land/warning/instant";
const DEVICE_API = "/v1/intelligent/device/warning";
const BUSY = { code: 500, msg: "服务繁忙" };

const text = (page: Page, words: string) => shown(page, words).first();
const inside = (part: Locator, name: string) => part.getByRole("button", { name, exact: true });

const bodies = async (control: ControlClient, method: string, path: string) =>
  (await control.requests({ method, path })).map(({ body }) => body);

const expectRoute = (page: Page, name: string) => expect.poll(() => shownRoute(page)).toMatchObject({ name });

async function answerAlert(page: Page, name: string) {
  await inside(page.getByRole("alertdialog"), name).click();
  await expect(page.getByRole("alertdialog")).toBeHidden();
}

test.use({ hasTouch: true });
test.beforeEach(({ page }) => signInAtTools(page));

test("从无到有给地块建预警，存下的就是看到的", async ({ page, control }) => {
  await control.api(1, "DELETE", `${LAND_API}/W6`);
  await control.answer({ path: `${LAND_API}/field/setting`, body: BUSY });
  await control.answer({ path: "/v1/farm/user/relationship/v1/staff/list", body: BUSY });
  const saves = await openRoute(page, "AddLandForewarning", { ...LAND, mode: "add" });
  await button(page, "确定").click();
  await expectToast(page, "请填写预警名称");
  await field(page, "预警名称").fill(" 防病");

  await button(page, "通知人员 请选择").click();
  await expect(text(page, "加载失败")).toBeVisible();
  await expect(button(page, "保存")).toBeDisabled();
  await button(page, "重试").click();
  await box(page, "木瓜").click();
  await box(page, "阿麦").click();
  await button(page, "保存").click();
  await slide(page.getByRole("slider", { name: "提醒时段下限" }), [-120, 0]);
  await expect(text(page, "00:00")).toBeVisible();
  await box(page, "短信").click();

  await button(page, "添加阈值").click();
  await expect.poll(() => control.count(`${LAND_API}/field/setting`)).toBe(1);
  await button(page, "添加阈值").click();
  await expect(sheet(page, "选择阈值类型")).toBeVisible();
  await box(page, "空气湿度").click();
  await box(page, "空气温度").click();
  await button(page, "下一步").click();

  const form = sheet(page, "设置阈值");
  await button(page, "增加").click();
  await page.getByRole("slider", { name: "空气湿度上限" }).press("ArrowLeft");
  await inside(form, "确定").click();
  await expectToast(page, "现象描述不能为空");
  await field(page, "现象").fill("闷热");
  await page
    .getByTestId("mask")
    .last()
    .tap({ position: { x: 200, y: 5 } });
  await doubleTap(inside(form, "确定"));
  await expect(form).toBeHidden();
  await expect(text(page, "有效时间：1月~12月")).toBeVisible();
  expect(saves).toEqual([]);

  await button(page, "确定").click();
  await expectRoute(page, "Tools");
  expect(saves).toEqual([[]]);
  expect(await bodies(control, "POST", LAND_API)).toMatchObject([
    {
      name: " 防病",
      land_id: "L101",
      warning_tips: 1,
      message_tips: 1,
      time_setting: { effect_hour_setting: { effect_start_hour: 0, effect_end_hour: 18 } },
      notification_user_setting: [{ nick_name: "阿麦" }, { nick_name: "木瓜" }],
      value_setting: [
        {
          symptom: "闷热",
          time_setting_list: [{ start_month: 1, end_month: 12 }],
          data_type_defined_list: [
            { data_type: 2, set_min_range: 0, set_max_range: 99 },
            { data_type: 1, set_min_range: -40, set_max_range: 80 },
          ],
        },
      ],
    },
  ]);
});

test("给地块建的预警到了、答复却丢了：重新发送就算建好了，不说已有预警", async ({ page, control }) => {
  const { data: rule } = await control.api<object>(1, "GET", `${LAND_API}/land/L101`);
  await control.api(1, "DELETE", `${LAND_API}/W6`);
  const saves = await openRoute(page, "AddLandForewarning", { ...LAND, mode: "add", template: rule });
  await button(page, "通知人员 请选择").tap();
  await box(page, "阿麦").tap();
  await button(page, "保存").tap();
  await page.route(/warning\/instant\/?$/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, "确定").tap();
  await answerAlert(page, "确认");
  await expectRoute(page, "Tools");
  expect(saves).toEqual([[]]);
  expect(await bodies(control, "POST", LAND_API)).toHaveLength(2);
});

test("地块的预警：没改就不发，长按删阈值，其余字段原样带回", async ({ page, control }) => {
  const { data: warnInfo } = await control.api<{ value_setting: object[] }>(1, "GET", `${LAND_API}/land/L101`);
  const open = () => openRoute(page, "AddLandForewarning", { ...LAND, mode: "alter", warnInfo });
  const untouched = await open();
  await button(page, "确定").click();
  await expectRoute(page, "Tools");
  await expect(heading(page, "地块预警")).toBeHidden();
  expect(untouched).toEqual([]);

  await open();
  await hold(button(page, "高温，叶片萎蔫"), () => expect(text(page, "是否删除此阈值?")).toBeVisible());
  await answerAlert(page, "确认");
  await button(page, "确定").click();
  await expectToast(page, "修改成功");
  await expect(heading(page, "地块预警")).toBeHidden();
  expect(await bodies(control, "PUT", `${LAND_API}/W6`)).toEqual([
    { ...warnInfo, value_setting: warnInfo.value_setting.slice(1) },
  ]);

  const deleted = await open();
  await button(page, "删除").click();
  await expect(text(page, '是否删除地块预警"番茄全季预警"')).toBeVisible();
  await answerAlert(page, "确认");
  await expect.poll(() => deleted).toEqual([[]]);
});

test("问数据类型前做的改动不丢，问的时候要等；交给编辑页的规则原封不动", async ({ page, control }) => {
  const { data: warnInfo } = await control.api<object>(1, "GET", `${LAND_API}/land/L101`);
  const letTypesCome = await holdBack(page, /field\/setting/);
  await openRoute(page, "AddLandForewarning", { ...LAND, mode: "alter", warnInfo });
  const form = sheet(page, "设置阈值");
  const confirmAs = async (symptom: string) => {
    await field(page, "现象").fill(symptom);
    await inside(form, "确定").click();
    await expect(form).toBeHidden();
  };

  await field(page, "预警名称").fill("改过");
  await box(page, "短信").click();
  await page.getByRole("slider", { name: "提醒时段上限" }).press("ArrowLeft");
  await button(page, "高温，叶片萎蔫").click();
  await page.getByRole("slider", { name: "空气温度下限" }).press("ArrowLeft");
  await turnWheel(button(page, /^开始月份/).first(), -1);
  await confirmAs("烧苗");

  // Or the picker would come over what is typed by then.
  await button(page, "添加阈值").click();
  await expect(text(page, "请稍作等待")).toBeVisible();
  await letTypesCome();
  await box(page, "空气湿度").click();
  await button(page, "下一步").click();
  await confirmAs("闷热");
  await expect(button(page, "闷热")).toBeVisible();
  await expect(button(page, "烧苗")).toContainText("有效时间：4月~9月");
  expect(await shownRoute(page)).toHaveProperty("params.warnInfo", warnInfo);
});

test("地块的模板：双击只交回一次；不适用或没有设备时说明，编辑页还在", async ({ page }) => {
  const chosen = await openRoute(page, "WarnTemplateSelector", { farmID: "F1", callback: RECORDED });
  await doubleTap(button(page, "鱼塘缺氧预警"));
  await expect.poll(() => chosen).toMatchObject([[{ id: "WF3" }]]);

  for (const [landID, complaint] of [
    ["L101", "此地块下没有设备提供以下数据类型: 溶解氧"],
    ["L140", "此地块下暂无采集数据的设备，请先绑定设备到地块"],
  ] as const) {
    await openRoute(page, "AddLandForewarning", { ...LAND, landID, mode: "add", template: chosen[0]?.[0] });
    await expect(text(page, complaint)).toBeVisible();
    await answerAlert(page, "取消");
    await expect(button(page, "水体缺氧")).toBeVisible();
  }
});

test("设备的预警：模版不适用就退回再选，请求失败不算不适用", async ({ page, control }) => {
  await openRoute(page, "DeviceForewarningList", DEVICE);
  await expect(button(page, "日志未读:33")).toBeVisible();
  await button(page, "添加预警").click();
  await button(page, /^鱼塘缺氧预警/).click();
  await expect(text(page, "设备不提供以下数据类型：溶解氧")).toBeVisible();
  await answerAlert(page, "取消");

  await control.answer({ path: "/v1/device/field/config/multiple", body: BUSY });
  await button(page, /^番茄高温预警/).click();
  await expectToast(page, "服务繁忙");
  await button(page, "添加阈值").click();
  await expect(box(page, "光照")).toBeVisible();
  await inside(sheet(page, "选择阈值类型"), "返回").click();
  await expect(sheet(page, "选择阈值类型")).toBeHidden();
  await field(page, "预警名称").fill(" 午间高温 ");
  await button(page, "确定").click();
  await expectToast(page, "创建成功!");
  expect(await bodies(control, "POST", `${DEVICE_API}/instant`)).toMatchObject([
    { ...DEVICE, name: "午间高温", template_id: "WU1", able: 1, warning_tips: 2, message_tips: 0 },
  ]);

  await page.getByTestId("mask").click({ position: { x: 5, y: 5 } });
  await expect(button(page, "午间高温")).toBeVisible();
});

test("设备的预警：通知人员没加载出来不像没有人，点开就再问一次", async ({ page, control }) => {
  await control.answer({ path: "/v1/device/relationship/user/list/D010001", body: BUSY });
  await openRoute(page, "AddDeviceForewarning", { ...DEVICE, warnType: 1 });
  await button(page, "通知人员 加载失败").tap();
  await expect(heading(page, "预警推送用户")).toBeVisible();
  await button(page, "返回").tap();
  await expect(button(page, /^通知人员 小禾/)).toBeVisible();
});

test("设备的预警：开关被拒就弹回，没保存的改动不留痕迹，删了就不见", async ({ page, control }) => {
  await control.answer({ path: `${DEVICE_API}/instant/disable/W1`, body: BUSY });
  await openRoute(page, "DeviceForewarningList", DEVICE);
  const toggle = page.getByRole("switch", { name: "启用棚内高温" });
  await toggle.click();
  await expectToast(page, "服务繁忙");
  await expect(toggle).toBeChecked();
  await toggle.click();
  await expect(text(page, "已停止")).toBeVisible();

  await button(page, "棚内高温").click();
  await field(page, "预警名称").fill("不要了");
  const opened = await shownRoute(page);
  await page.getByRole("slider", { name: "提醒时段上限" }).press("ArrowLeft");
  await hold(button(page, "高温，叶片萎蔫"), () => expect(text(page, "是否删除此阈值?")).toBeVisible());
  await answerAlert(page, "确认");
  await expect(text(page, "无")).toBeVisible();
  expect(await shownRoute(page)).toEqual(opened);
  await button(page, "返回").click();
  await button(page, "棚内高温").click();
  await expect(heading(page, "预警详情")).toBeVisible();
  await button(page, "高温，叶片萎蔫").click();
  await field(page, "现象").fill("烧苗");
  await inside(sheet(page, "设置阈值"), "确定").click();
  await expect(sheet(page, "设置阈值")).toBeHidden();
  await button(page, "确定").click();
  await expect(text(page, "1.烧苗")).toBeVisible();
  expect(await bodies(control, "PUT", `${DEVICE_API}/instant/W1`)).toMatchObject([
    { id: "W1", name: "棚内高温", able: 0, warnType: 1, check_count: 5616, value_setting: [{ symptom: "烧苗" }] },
  ]);

  await button(page, "棚内高温").click();
  await expect(heading(page, "预警详情")).toBeVisible();
  await button(page, "删除").click();
  await answerAlert(page, "确认");
  await expect(button(page, "春季防霜")).toBeVisible();
  await expect(button(page, "棚内高温")).toBeHidden();
});

test("日志：只看未读时标为已读、再删除，后面的一条也不漏", async ({ page, control }) => {
  const told = await openRoute(page, "DeviceForewarningLog", { ...DEVICE, initWarnId: "W3", callback: RECORDED });
  await button(page, "状态").click();
  await button(page, "未读").click();
  await expect(box(page, /已读$/)).toHaveCount(0);
  await box(page, "35.6℃").click();
  await box(page, "35.8℃").click();
  await button(page, "已读").click();
  await expect(box(page, /35\.6℃.*已读$/)).not.toBeChecked();
  expect(await bodies(control, "PUT", `${DEVICE_API}/log/status`)).toEqual([["WD5", "WD7"]]);

  await box(page, "35.6℃").click();
  await box(page, "36℃").click();
  await button(page, "删除").click();
  await expect(text(page, "是否删除这2条日志")).toBeVisible();
  await answerAlert(page, "确定");
  await expect(box(page, "36℃")).toBeHidden();
  await expect.poll(() => told).toHaveLength(2);

  // The last three unread warnings were the second page, and have moved up into the first.
  await scrollTo(text(page, "-- 没有更多了 --"));
  for (const heat of ["41.6℃", "41.8℃", "42℃"]) await expect(box(page, heat)).toBeVisible();
});

test("读过日志回来，卡片上的未读数跟着变少", async ({ page }) => {
  await openRoute(page, "DeviceForewarningList", DEVICE);
  await button(page, "日志未读:33").click();
  await box(page, "35.6℃").click();
  await button(page, "已读").click();
  await expect(box(page, /35\.6℃.*已读$/)).toBeVisible();
  await button(page, "返回").click();
  await expect(button(page, "日志未读:32")).toBeVisible();
});

test("未读数还在路上，或没问到，都不说成 0", async ({ page, control }) => {
  const path = `${DEVICE_API}/log/unread/count/**`;
  await control.answer({ path, delay_ms: 2000, times: null });
  await openRoute(page, "DeviceForewarningList", DEVICE);
  await expect(button(page, "日志未读:--")).toHaveCount(3);
  await expect(button(page, "日志未读:33")).toBeVisible();
  await button(page, "返回").click();

  await page.route("**/warning/log/unread/count/**", (route) => route.fulfill({ json: BUSY }));
  await openRoute(page, "DeviceForewarningList", DEVICE);
  await expect(button(page, "日志未读:--")).toHaveCount(3);
});

test("联动的阈值：只能选一种数据，确定后两步一起关掉", async ({ page }) => {
  const set = await openRoute(page, "ThresholdType", {
    threshold_type_list: [1, 2],
    fromPage: "Tools",
    callback: RECORDED,
  });
  await box(page, "空气温度").click();
  await box(page, "空气湿度").click();
  await button(page, "下一步").click();
  await field(page, "2. 小于等于").fill(" 0 ");
  await button(page, "确定").click();
  await expectRoute(page, "Tools");
  expect(set).toEqual([
    [{ type_represent: 2, type_name: "空气湿度", current_Value: null, min_value: "0", max_value: null }],
  ]);
});

test("与周围比较的预警：双击“确定”只关掉对比设备一页", async ({ page, control }) => {
  await openRoute(page, "AddDeviceForewarning", { ...DEVICE, warnType: 2 });
  await field(page, "预警名称").fill("温差");
  await button(page, "添加阈值").click();
  await box(page, "空气温度").click();
  await button(page, "下一步").click();
  await field(page, "相差大于").fill("5");
  await button(page, "参考设备 请选择").click();
  await box(page, /D010002/).click();
  await expect(heading(page, "对比设备(1)")).toBeVisible();
  await doubleTap(button(page, "确定"));
  await expect(page.getByText(/^\d+\.\d℃$/).filter({ visible: true })).toHaveCount(1);
  await expectRoute(page, "WarningValSetting");

  await button(page, "确定").click();
  await expect(heading(page, "新增环境值预警")).toBeVisible();
  await button(page, "确定").click();
  await expectToast(page, "创建成功!");
  const threshold = { type_represent: 1, check_value: "5", target_device_list: [{ device_id: "D010002" }] };
  expect(await bodies(control, "POST", `${DEVICE_API}/config`)).toMatchObject([
    { warn_name: "温差", threshold_target_list: [threshold], threshold_trend_list: [] },
  ]);
});

test("与平均值比较的预警要先定日期，平均值按这些日子来问", async ({ page, control }) => {
  await openRoute(page, "AddDeviceForewarning", { ...DEVICE, warnType: 3 });
  await button(page, "添加阈值").click();
  await expectToast(page, "请先设定生效时段");
  await button(page, "生效日期 请选择").click();
  await button(page, /月1日/).click();
  await inside(sheet(page, "生效日期"), "确定").click();
  await button(page, "添加阈值").click();
  await box(page, "空气温度").click();
  await button(page, "下一步").click();
  await field(page, "相差大于").fill("3");
  await expect
    .poll(() => control.queries(`${DEVICE_API}/avg/device/**`))
    .toEqual([
      { start_time: expect.stringMatching(/\/01 00:00:00$/), end_time: expect.stringMatching(/\/01 23:59:59$/) },
    ]);
  await button(page, "确定").click();
  await expect(button(page, "空气温度")).toContainText("相差>3℃ 时触发");
});

test("选日期和时间：点了日子就到时间，0 点 0 分照样交回", async ({ page }) => {
  const defaultDate = { year: 2024, month: 3, date: 5, hour: 0, minute: 0 };
  const picked = await openRoute(page, "DateSelectModal", { defaultDate, callback: RECORDED });
  await button(page, /月1日/).last().click();
  await expect(page.getByRole("tab", { name: "00:00", selected: true })).toBeVisible();
  await button(page, "确定").click();
  await expect.poll(() => picked).toMatchObject([[{ date: 1, hour: 0, minute: 0 }]]);
});

test("地块的历史警报一页一页地来；没有地块就不问", async ({ page, control }) => {
  await openRoute(page, "ForewarningPushList", {});
  await expectToast(page, "地块id为空");

  await openRoute(page, "ForewarningPushList", { land_id: "L104" });
  await expect(text(page, "甜椒温度预警")).toBeVisible();
  await expect(heading(page, "历史警报")).toBeVisible();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    expect(await control.queries("/v1/intelligent/warning/history/**")).toEqual([
      { page_no: "0", page_size: "20" },
      { page_no: "1", page_size: "20" },
    ]);
  }).toPass();
});
