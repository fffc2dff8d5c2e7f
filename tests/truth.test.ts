// What a page shows after a write whose answer was lost, or which another phone has made impossible: the truth, within
// seconds and without a pull. Each row of the table is one write of the app:
// `on` is the screen that is opened, as in the table of screens; `presses` are labels that are pressed in turn, or
// functions for anything else, such as typing. With `loses` the service carries out that request, but its answer is lost
// and nothing reaches the phone for the next 3 s, of which the socket notices nothing. With `first` another phone of the
// same user does something before the last press. `afterwards` are presses after the failure, such as leaving a form.
// At the end `shows` is in sight, `hides` is not, and the field `empties` is empty. `stores` is what the service answers
// then: a record that the app saves whole keeps what the other phone has changed in it.
import type { Page } from "@playwright/test";
import { type Row, row } from "./screens/row";
import { deviceRef, PICTURE } from "./screens/samples";
import { box, button, type ControlClient, expect, farmTitle, field, scan, walk as test } from "./support";
import { openScreen, reachable, visible } from "./support/openScreen";

type Step = string | ((page: Page) => Promise<unknown>);

interface Write {
  wish: string;
  on: Row;
  presses: Step[];
  /** The method and the path of the request. */
  loses?: RegExp;
  first?: (control: ControlClient) => Promise<unknown>;
  afterwards?: Step[];
  /** A whole text or label. */
  shows?: string;
  hides?: string;
  /** A field whose text has left it. */
  empties?: string;
  /** What is asked for, and a part of its `data`. */
  stores?: [path: string, part: unknown[] | Record<string, unknown>];
}

const SILENCE_MS = 3000;

/** Before something is pressed again. */
const untilLineIsBack = (page: Page) => page.waitForTimeout(SILENCE_MS + 500);

/** The scanner drops a code that comes too soon after another. */
const scanAgain = (name: string) => (page: Page) =>
  expect(async () => {
    await scan(page, name);
    await expect(field(page, "设备名称")).toBeVisible({ timeout: 2000 });
  }).toPass();

const write = (label: string, text: string) => (page: Page) => field(page, label).fill(text);

/** A list that has these rows, whatever else. */
const having = (...rows: Record<string, unknown>[]) =>
  expect.arrayContaining(rows.map((one) => expect.objectContaining(one)));

/** Another phone lays its changes over one row of a list and saves it whole. */
async function alterElsewhere(
  control: ControlClient,
  list: string,
  id: string,
  path: string,
  change: (row: never) => object,
) {
  const { data } = await control.api<{ id: string }[]>(1, "GET", list);
  const row = data.find((one) => one.id === id);
  expect((await control.api(1, "PUT", path, { ...row, ...change(row as never) })).code).toBe(200);
}

const FUNCTIONS = "/v1/device/config/node/function/config/list/D060004";
const RULE = { id: "W1", name: "棚内高温" };
const MORNING = { time: { hour: 6, minute: 30 }, duration: 600, week: [1, 1, 1, 1, 1, 1, 1] };
const GROWN = { type: 1, config: {}, seq: 70 };

const WRITES: Write[] = [
  {
    wish: "给另一台手机刚关掉的联动改名",
    on: row("LinkageProfile", { shows: "名称 高温通风", params: { mode: "alter", initData: { id: "K1" } } }),
    presses: ["名称 高温通风", write("编辑名称", "通风"), (page) => field(page, "编辑名称").press("Enter"), "保存"],
    first: (control) =>
      control.api(1, "PUT", "/v1/intelligent/linkage/config/K1", {
        name: "高温通风",
        status: 0,
        last_time: 600,
        control_device_list: ["D060057", "D060056"],
        collection_device_list: [{ device_id: "D050001" }],
        threshold_voList: [{ type_represent: 1, max_value: 28 }],
      }),
    stores: ["/v1/intelligent/linkage/config/list", having({ id: "K1", name: "通风", status: 0 })],
  },
  {
    wish: "给另一台手机刚停用的预警改名",
    on: row("AddDeviceForewarning", {
      shows: "小禾",
      params: { ...deviceRef("D010001"), warnType: 1, data: RULE },
    }),
    presses: [write("预警名称", "高温"), "确定"],
    first: (control) => control.api(1, "PUT", "/v1/intelligent/device/warning/instant/disable/W1"),
    stores: [
      "/v1/intelligent/device/warning/config/v2/D010001/1",
      { instant_warning_config_list: having({ id: "W1", name: "高温", able: 0 }) },
    ],
  },
  {
    wish: "给水泵改名，另一台手机刚给它加了定时",
    on: row("ControllerButtonConfig", {
      shows: "控制类型 单按键",
      params: {
        deviceInfo: { device_id: "D150001" },
        usedIOList: [],
        config: {
          id: "O1",
          route: 1,
          alias_name: "一号水泵",
          control_model: 0,
          open_pin: 0,
          close_pin: 0,
          open_status: 0,
        },
      },
    }),
    presses: [write("控制名称", "井泵"), "确定"],
    first: (control) =>
      alterElsewhere(
        control,
        "/v1/control/control/config/D150001",
        "O1",
        "/v1/control/control/config/one/D150001",
        () => ({
          fixed_time_config: [MORNING],
        }),
      ),
    stores: [
      "/v1/control/control/config/D150001",
      having({ id: "O1", alias_name: "井泵", fixed_time_config: [MORNING] }),
    ],
  },
  {
    wish: "给水泵改名，没有听到回答，又改回原名",
    on: row("ControllerButtonConfig", {
      shows: "控制类型 单按键",
      params: {
        deviceInfo: { device_id: "D150001" },
        usedIOList: [],
        config: { id: "O1", route: 1, alias_name: "一号水泵", control_model: 0, open_pin: 0, close_pin: 0 },
      },
    }),
    presses: [write("控制名称", "井泵"), "确定"],
    loses: /PUT .*config\/one/,
    afterwards: [write("控制名称", "一号水泵"), untilLineIsBack, "确定"],
    stores: ["/v1/control/control/config/D150001", having({ id: "O1", alias_name: "一号水泵" })],
  },
  {
    wish: "新建按钮，没有听到回答，又发了一次",
    on: row("ControllerDetail", {
      shows: "控制配置",
      params: { deviceID: "D150001" },
      presses: ["添加", "创建按钮"],
    }),
    presses: [
      write("控制名称", "雾化泵"),
      "控制类型 请选择控制类型",
      "开关",
      "请选择I/O口序号",
      "39",
      (page) => page.getByRole("dialog").getByRole("button", { name: "确定" }).click(),
      "确定",
    ],
    loses: /POST .*config\/one/,
    afterwards: [untilLineIsBack, "确定"],
    shows: "雾化泵",
    hides: "控制配置",
  },
  {
    wish: "删节点的一个功能，另一台手机刚给别的功能改了名",
    on: row("DeviceDetail", { shows: "根层墒情", params: { deviceID: "D060004", deviceType: 6 } }),
    presses: ["棚顶环境", "删除", "确认"],
    async first(control) {
      const { data } = await control.api<{ config_name: string }[]>(1, "GET", FUNCTIONS);
      const sensor_config_dto = data.map((one, at) => (at === 0 ? { ...one, config_name: "新名" } : one));
      const body = { gate_id: "D040005", node_id: "D060004", sensor_config_dto };
      await control.api(1, "POST", "/v1/device/config/sensor/config", body);
    },
    stores: [FUNCTIONS, [{ config_name: "新名" }, { config_name: "根层墒情" }]],
  },
  {
    wish: "给看板改名，另一台手机刚加了图表",
    on: row("BoardEditor", { shows: "已选图表", params: { mode: "EDIT", boardInfo: { id: "B1", name: "综合" } } }),
    presses: [write("看板名称", "总览"), "保存"],
    first: (control) =>
      alterElsewhere(control, "/v1/farm/board/list/F1", "B1", "/v1/farm/board/F1", () => ({
        board_id: "B1",
        chart_config: JSON.stringify([GROWN]),
      })),
    stores: ["/v1/farm/board/list/F1", having({ id: "B1", name: "总览", chart_config: JSON.stringify([GROWN]) })],
  },
  {
    wish: "保存安装相片，另一台手机刚加了一张",
    on: row("DeviceLocationScene", {
      shows: "上传设备安装图片",
      params: { imgList: [PICTURE], deviceID: "D010001", deviceType: 1 },
    }),
    presses: ["保存"],
    first: (control) =>
      control.api(1, "POST", "/v1/device/common/environment/location/image", {
        ...deviceRef("D010001"),
        environment_location_image: JSON.stringify([PICTURE, `${PICTURE}?2`]),
      }),
    stores: [
      "/v1/device/config/pro/out/D010001/1",
      { environment_location_image: JSON.stringify([PICTURE, `${PICTURE}?2`]) },
    ],
  },
  {
    wish: "删除联动",
    on: row("TabDevice", { shows: "高温通风", presses: ["智能页"] }),
    presses: ["删除高温通风", "确认"],
    loses: /DELETE .*linkage\/config/,
    hides: "高温通风",
  },
  {
    wish: "打开另一台手机刚删掉的联动",
    on: row("TabDevice", { shows: "高温通风", presses: ["智能页"] }),
    presses: ["高温通风"],
    first: (control) => control.api(1, "DELETE", "/v1/intelligent/linkage/config/K1"),
    afterwards: ["返回"],
    hides: "高温通风",
  },
  {
    wish: "删除控制组",
    on: row("TabDevice", { shows: "东棚灌溉", presses: ["智能页", "控制组"] }),
    presses: ["删除东棚灌溉", "是"],
    loses: /DELETE .*control\/group/,
    hides: "东棚灌溉",
  },
  {
    wish: "停止已在另一台手机上停止的烤房",
    on: row("BarnMonitor", {
      shows: "结束烘烤",
      params: { baseInfo: { room_id: "H2", room_name: "二号烤房", farm_id: "F1", status: 1 } },
    }),
    presses: ["结束烘烤", "确认"],
    first: (control) =>
      control.api(1, "PUT", "/v1/farm/drying/room/stop", {
        room_id: "H2",
        stop_drying_time: Date.now(),
        history_data: "",
      }),
    shows: "开始烘烤",
  },
  {
    wish: "写评论",
    on: row("CommentList", { shows: "小禾:", params: { type: "device", deviceID: "D010001", deviceType: 1 } }),
    presses: [write("输入内容", "苗长得真好"), "发送"],
    loses: /POST .*interaction\/message/,
    shows: "苗长得真好",
    empties: "输入内容",
  },
  {
    wish: "回复评论",
    on: row("CommentDetail", {
      shows: "全部回复",
      params: { type: "device", deviceID: "D010001", deviceType: 1, messageID: "N010001-1" },
    }),
    presses: [write("输入内容", "谢谢提醒"), "发送"],
    loses: /POST .*interaction\/message/,
    shows: "谢谢提醒",
    empties: "输入内容",
  },
  {
    wish: "写私信",
    on: row("ChatRoom", {
      shows: "十二度上下。",
      params: { session_id: "S8", target_user_id: "8", target_name: "云朵" },
    }),
    presses: [write("输入内容", "明天来看苗"), "发送"],
    loses: /POST .*letter/,
    shows: "明天来看苗",
    empties: "输入内容",
  },
  {
    wish: "给还没有通过信的人写第一封",
    on: row("ChatRoom", { shows: "还没有消息，打个招呼吧", params: { target_user_id: "2", target_name: "阿麦" } }),
    presses: [write("输入内容", "明天来看苗"), "发送"],
    loses: /POST .*letter/,
    shows: "明天来看苗",
    empties: "输入内容",
  },
  {
    wish: "给任务留言",
    on: row("TaskDetail", { shows: "东头三垄已经施完了。", params: { taskInfo: { id: "T1", farm_plan_id: "J1" } } }),
    presses: [write("可发送消息，不可删除记录", "水已经浇完"), "发送"],
    loses: /POST .*item\/message/,
    shows: "水已经浇完",
    empties: "可发送消息，不可删除记录",
  },
  {
    wish: "改密码",
    on: row("AlterPassword", { shows: "保存修改" }),
    presses: [
      write("原密码", "abc123"),
      write("新密码(6至12位数字或字母组成)", "tian12"),
      write("确认新密码", "tian12"),
      "保存修改",
    ],
    loses: /PUT .*update\/password/,
    afterwards: ["保存修改"],
    shows: "新密码可能已经生效，如果提示原密码错误，请返回并改用新密码",
  },
  {
    wish: "停用设备预警",
    on: row("DeviceForewarningList", { shows: "棚内高温", params: deviceRef("D010001") }),
    presses: ["启用棚内高温"],
    loses: /PUT .*disable\/W1/,
    shows: "启用棚内高温",
  },
  {
    wish: "打开农场共享",
    on: row("TabHome", { shows: "今日任务" }),
    presses: ["共享农场"],
    loses: /PUT .*farm\/share/,
    shows: "已共享",
  },
  {
    wish: "删除当前农场",
    on: row("TabHome", { shows: "今日任务" }),
    presses: [(page) => farmTitle(page).click(), "删除青禾示范农场", "确认"],
    loses: /DELETE .*farm\/F1/,
    afterwards: ["返回"],
    shows: "河湾新农场",
  },
  {
    wish: "改自己的名字",
    on: row("UserInfo", { shows: "姓名 小禾" }),
    presses: ["姓名 小禾", write("设置名字", "小满"), "完成"],
    loses: /PUT .*user/,
    afterwards: ["返回"],
    shows: "姓名 小满",
  },
  {
    wish: "给生长分析改名",
    on: row("GrowthAnalysisList", { shows: "示范棚番茄", presses: ["示范棚番茄"] }),
    presses: ["修改", write("标题", "早番茄"), "保存"],
    loses: /PUT .*data\/cycle/,
    afterwards: ["返回"],
    shows: "早番茄",
  },
  {
    wish: "给控制组改名",
    on: row("ControlGroup", { shows: "供电节点56", params: { group: { id: "G3", group_name: "泵房" } } }),
    presses: ["重命名", (page) => page.getByRole("alertdialog").getByRole("textbox").fill("井泵房"), "确认"],
    loses: /PUT .*control\/group/,
    shows: "井泵房",
  },
  {
    wish: "把按钮移出控制器的分组",
    on: row("ControllerDetail", { shows: "喷灌", params: { deviceID: "D150001" }, presses: ["分组 喷灌"] }),
    presses: ["编辑", (page) => box(page, "南区喷灌").click(), "移出分组"],
    loses: /DELETE .*group/,
    hides: "南区喷灌",
  },
  {
    wish: "完成任务",
    on: row("TaskDetail", {
      shows: "完成反馈",
      params: { taskInfo: { id: "T1", farm_plan_id: "J1" } },
      presses: ["完成任务", "确认"],
    }),
    presses: [write("工作时长", "2"), "完成"],
    loses: /POST .*item\/feedback/,
    afterwards: [untilLineIsBack, "完成"],
    hides: "完成反馈",
  },
  {
    wish: "完成任务，没有听到回答，又改了工时",
    on: row("TaskDetail", {
      shows: "完成反馈",
      params: { taskInfo: { id: "T1", farm_plan_id: "J1" } },
      presses: ["完成任务", "确认"],
    }),
    presses: [write("工作时长", "2"), "完成"],
    loses: /POST .*item\/feedback/,
    afterwards: [write("工作时长", "8"), untilLineIsBack, "完成"],
    shows: "上次提交的内容已经生效，这次的修改没有保存",
  },
  {
    wish: "绑定扫到的设备",
    on: row("QRCodeScanner", { shows: "从相册选择" }),
    presses: [(page) => scan(page, "gateway-2"), "确认"],
    loses: /POST .*config\/bind/,
    afterwards: [untilLineIsBack, scanAgain("gateway-2"), "确认"],
    shows: "Wi-Fi配网",
  },
  {
    wish: "绑定扫到的摄像头，再试时手机量出的位置差了几米",
    on: row("QRCodeScanner", { shows: "从相册选择" }),
    presses: [(page) => scan(page, "video"), "下一步", "跳过"],
    loses: /POST .*config\/bind/,
    afterwards: [
      (page) => page.context().setGeolocation({ longitude: 116.47004, latitude: 39.84003 }),
      untilLineIsBack,
      scanAgain("video"),
      "下一步",
      "跳过",
    ],
    hides: "从相册选择",
  },
];

/** Lets the service carry out the first matching request, and then nothing get through for a while. */
async function loseAnswer(page: Page, write: RegExp) {
  let [isLost, silent] = [false, false];
  await page.route(/\/(v1|back2Api)\//, async (route) => {
    const request = route.request();
    if (silent) return route.abort();
    if (isLost || !write.test(`${request.method()} ${new URL(request.url()).pathname}`)) return route.fallback();
    isLost = silent = true;
    setTimeout(() => {
      silent = false;
    }, SILENCE_MS);
    await route.fetch();
    await route.abort();
  });
}

function press(page: Page, step: Step) {
  if (typeof step === "function") return step(page);
  // The button behind a row comes forth for a finger's swipe, or for the keyboard.
  return /^(删除|移除)./.test(step) ? button(page, step).press("Enter") : reachable(page, step).click();
}

for (const { wish, on, presses, loses, first, afterwards = [], shows, hides, empties, stores } of WRITES)
  test(`${on.route}：${wish}`, async ({ page, control }) => {
    await openScreen(page, on);
    // Whoever is asked whether to send again may as well say no.
    const question = page.getByRole("alertdialog", { name: "发送失败" });
    await page.addLocatorHandler(question, () => question.getByRole("button", { name: "取消" }).click());

    for (const [at, step] of presses.entries()) {
      if (at === presses.length - 1) {
        if (loses) await loseAnswer(page, loses);
        await first?.(control);
      }
      await press(page, step);
    }
    for (const step of afterwards) await press(page, step);
    if (hides) await expect(visible(page, hides)).toHaveCount(0, { timeout: 15_000 });
    if (shows) await expect(visible(page, shows)).toBeVisible({ timeout: 15_000 });
    if (empties) await expect(field(page, empties)).toHaveValue("");
    if (stores) {
      const [path, part] = stores;
      await expect.poll(async () => (await control.api(1, "GET", path)).data).toMatchObject(part);
    }
    await page.removeLocatorHandler(question);
  });
