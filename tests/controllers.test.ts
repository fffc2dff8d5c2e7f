import type { Locator, Page, Route } from "@playwright/test";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  gate,
  hold,
  middleOf,
  openRoute,
  radio,
  signInAtTools,
  test,
  toggle,
  whileSending,
} from "./support";

test.use({ hasTouch: true });

const API = "/v1/control/control";
const device_id = "D150001";

const tick = (page: Page, name: string) => page.getByRole("checkbox", { name, exact: true });
const sending = (page: Page, name: string) => button(page, `设置${name} 发送命令中`);

const bodies = async (control: ControlClient, method: string, path: string) =>
  (await control.requests({ method, path: `${API}/${path}` })).map(({ body }) => body);
const commands = (control: ControlClient) => bodies(control, "POST", "remote/control/*");
const members = (...outputs: number[]) => outputs.map((route_id) => ({ device_id, route_id }));

const report = (control: ControlClient, output: number, status: number, from = device_id) =>
  control.push({ user_id: "1", payload: { code: 51, device_id: from, route: String(output), status } });

/** Somebody else switches an output, and the device reports it. */
async function switchElsewhere(control: ControlClient, output: number, status: number) {
  await control.setState({ reaction_ms: 0 });
  await control.api(1, "POST", `${API}/remote/control/${device_id}`, [{ route: output, status }]);
}

/** Lets the server answer the next load of the buttons at once, and keeps that answer on its way until `arrive`. */
async function slowLoad(page: Page) {
  const [answered, arrived] = [gate(), gate()];
  await page.route(
    `**${API}/config/${device_id}`,
    async (route) => {
      const response = await route.fetch();
      answered.open();
      await arrived.opened;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  return { answered: answered.opened, arrive: arrived.open };
}

async function openPanel(page: Page, control: ControlClient) {
  await signInAtTools(page);
  await openRoute(page, "ControllerDetail", { deviceID: device_id });
  await expect(button(page, "一号水泵")).toBeVisible();
  await expect.poll(() => control.sockets()).toHaveLength(1);
}

async function choose(page: Page, opener: string, entry: string) {
  await button(page, opener).tap();
  await button(page, entry).tap();
}

const confirm = (page: Page) => page.getByRole("dialog").getByRole("button", { name: "确定" }).tap();

/** Runs in the page: whether what scrolls around an element has come to its end. */
function isScrolledToEnd(element: Element) {
  let around = element;
  while (around.parentElement && around.scrollTop === 0) around = around.parentElement;
  // Not `scrollHeight`, which grows with the lifted cell.
  const contentHeight = around.firstElementChild?.clientHeight ?? 0;
  return around.scrollTop > 0 && around.scrollTop + around.clientHeight >= contentHeight - 1;
}

async function answerPrompt(page: Page, name: string) {
  await field(page, "请输入分组名称").fill(name);
  await button(page, "确认").tap();
}

/** Nothing tells from outside that a cell is lifted but that it lies above the others. */
const lifted = (page: Page) =>
  page.waitForFunction(() =>
    [...document.querySelectorAll("div")].some((div) => getComputedStyle(div).zIndex === "1000"),
  );

/** Rests a finger on a cell until it is lifted, and gives the ways to go on. */
async function liftByFinger(page: Page, cell: Locator) {
  await cell.tap({ trial: true });
  const screen = await page.context().newCDPSession(page);
  const touch = (
    type: "touchStart" | "touchMove" | "touchEnd" | "touchCancel",
    ...touchPoints: { x: number; y: number }[]
  ) => screen.send("Input.dispatchTouchEvent", { type, touchPoints });
  await touch("touchStart", await middleOf(cell));
  await lifted(page);
  return touch;
}

test("点一下只发一条命令，设备回报了才算数；被拒绝或没有状态的开关不会停在 ON", async ({ page, control }) => {
  const config = await control.api<{ route: number }[]>(1, "GET", `${API}/config/${device_id}`);
  const data = config.data.map((one) => (one.route === 2 ? { ...one, open_status: null } : one));
  await control.answer({ path: `${API}/config/*`, body: { code: 200, data } });
  await control.setState({ reaction_ms: null });
  await openPanel(page, control);

  await button(page, "一号水泵").dblclick();
  await expect(sending(page, "一号水泵")).toBeVisible();
  await toggle(page, "东棚卷帘").tap();
  await expect(sending(page, "东棚卷帘")).toBeVisible();
  await expect(toggle(page, "东棚卷帘")).not.toBeChecked();

  await report(control, 1, 1, "D150002");
  await report(control, 2, 1);
  await expect(toggle(page, "东棚卷帘")).toBeChecked();
  await expect(sending(page, "一号水泵")).toBeVisible();

  await control.answer({ path: `${API}/remote/control/*`, body: { code: 500, msg: "设备离线" } });
  await toggle(page, "滴灌阀").tap();
  await expectToast(page, "设备离线");
  await expect(toggle(page, "滴灌阀")).not.toBeChecked();

  await control.setState({ reaction_ms: 0 });
  await toggle(page, "滴灌阀").tap();
  await expect.poll(() => commands(control)).toHaveLength(4);
  await expect(toggle(page, "滴灌阀")).toBeEnabled();
  await expect(toggle(page, "滴灌阀")).toBeChecked();
  const sent = (output: number, status: number) => [{ duration: 0, route: output, status }];
  expect(await commands(control)).toEqual([sent(1, 1), sent(2, 0), sent(3, 1), sent(3, 1)]);

  await control.push({ user_id: "1", alert: "控制器2已上线", payload: { code: 53, device_id: "D150002" } });
  await page.getByText("控制器2已上线").tap();
  await expect(page.getByText("还没有按钮")).toBeVisible();
});

test("旧的加载结果和迟到的拒绝，都改不了设备的回报；断线时漏掉的回报，接上后补齐", async ({ page, control }) => {
  await openPanel(page, control);
  const refusal = gate();
  const refuseLate = (route: Route) => refusal.opened.then(() => route.fulfill({ json: { code: 500, msg: "超时" } }));
  await page.route(`**${API}/remote/control/*`, refuseLate, { times: 1 });
  await toggle(page, "滴灌阀").tap();
  await expect(sending(page, "滴灌阀")).toBeVisible();
  await switchElsewhere(control, 3, 1);
  await expect(toggle(page, "滴灌阀 ON")).toBeEnabled();
  refusal.open();
  await expectToast(page, "超时");
  await expect(toggle(page, "滴灌阀 ON")).toBeEnabled();

  const load = await slowLoad(page);
  await button(page, "重命名备用").tap();
  await answerPrompt(page, "冬季");
  await load.answered;
  await switchElsewhere(control, 3, 0);
  await expect(page.getByLabel("滴灌阀 OFF")).toBeAttached();
  load.arrive();
  await expect(button(page, "分组 冬季")).toBeVisible();
  await expect(toggle(page, "滴灌阀 OFF")).toBeEnabled();

  // The report of this command finds no socket.
  await control.setState({ sockets: "refuse" });
  await control.closeSockets();
  await toggle(page, "滴灌阀").tap();
  await expect.poll(() => commands(control)).toHaveLength(3);
  await expect(sending(page, "滴灌阀")).toBeVisible();
  await control.setState({ sockets: "open" });
  await expect(toggle(page, "滴灌阀 ON")).toBeEnabled();
});

test("管理模式里面板重新加载了，删除的仍是选中的、还在面板上的按钮", async ({ page, control }) => {
  await openPanel(page, control);
  await choose(page, "更多", "管理控制开关");
  for (const name of ["东棚卷帘", "滴灌阀", "补光灯"]) await tick(page, name).tap();

  await control.api(1, "DELETE", `${API}/config/one/${device_id}`, [1, 2]);
  await choose(page, "添加", "创建分组");
  await answerPrompt(page, "灯");
  await expect(page.getByRole("heading", { name: "添加按钮到分组" })).toBeVisible();
  await page.getByRole("checkbox", { name: "补光灯", checked: false }).tap();
  await button(page, "完成").tap();
  await expect(button(page, "分组 灯")).toBeVisible();
  await expect(page.getByRole("checkbox", { checked: true })).toHaveAccessibleName("滴灌阀");

  await control.clearRequests();
  await button(page, "删除").tap();
  await expect(button(page, "通风机")).toBeVisible();
  expect(await bodies(control, "DELETE", "config/one/*")).toEqual([[3]]);
});

test("分组页和面板看到的是同一个状态；加入、移出分组后面板跟着变", async ({ page, control }) => {
  await control.setState({ reaction_ms: null });
  await openPanel(page, control);
  await button(page, "分组 喷灌").tap();
  await toggle(page, "南区喷灌 ON").tap();
  await expect(sending(page, "南区喷灌")).toBeVisible();
  await button(page, "返回").tap();
  await report(control, 5, 0);
  await button(page, "分组 喷灌").tap();
  await expect(toggle(page, "南区喷灌 OFF")).toBeEnabled();

  await button(page, "设置南区喷灌").tap();
  await switchElsewhere(control, 5, 1);
  await field(page, "控制名称").fill("南喷");
  const submit = () => button(page, "确定").tap();
  const load = await whileSending(page, /config\/one/, submit, () => slowLoad(page));
  await expect(page.getByLabel("南喷 ON")).toBeAttached();
  load.arrive();
  expect(await bodies(control, "PUT", "config/one/*")).toMatchObject([{ id: "O5", route: 5, open_status: 1 }]);

  await button(page, "添加控制").tap();
  await button(page, "完成").tap();
  await expectToast(page, "请点击选择至少一个按钮");
  for (const name of ["一号水泵", "滴灌阀", "一号水泵", "一号水泵"]) await tick(page, name).tap();
  await button(page, "完成").click();
  await expect(button(page, "编辑")).toBeVisible();
  await button(page, "编辑").tap();
  await tick(page, "北区喷灌").tap();
  await button(page, "移出分组").tap();
  await expect(page.getByRole("checkbox")).toHaveCount(0);
  await button(page, "返回").tap();

  await expect(button(page, "分组 喷灌")).toBeVisible();
  await expect(button(page, "北区喷灌")).toBeVisible();
  await expect(button(page, "一号水泵")).toHaveCount(0);
  expect(await bodies(control, "POST", "group/device/E1")).toEqual([members(3, 1)]);
  expect(await bodies(control, "DELETE", "group/device/E1")).toEqual([members(4)]);
});

test("用手指或鼠标把按钮拖进分组；长按和拖动从不开关水泵", async ({ page, control }) => {
  await openPanel(page, control);
  const folder = await middleOf(button(page, "分组 备用"));

  const takenAway = await liftByFinger(page, button(page, "一号水泵"));
  await takenAway("touchMove", folder);
  await takenAway("touchCancel");
  await hold(button(page, "一号水泵"), () => lifted(page));
  const pump = await middleOf(button(page, "一号水泵"));
  await page.touchscreen.tap(pump.x, pump.y);

  const touch = await liftByFinger(page, toggle(page, "滴灌阀"));
  await touch("touchMove", folder);
  // A palm comes down, and moves last.
  await touch("touchStart", folder, pump);
  await touch("touchMove", folder, { ...pump, y: pump.y + 20 });
  await touch("touchEnd");
  await expect(toggle(page, "滴灌阀")).toHaveCount(0);
  expect(await bodies(control, "POST", "group/device/*")).toEqual([members(3)]);

  await button(page, "一号水泵").hover();
  await page.mouse.down();
  await lifted(page);
  await page.mouse.move(pump.x, (page.viewportSize()?.height ?? 0) - 10);
  // Only at the grid's end does the last tile stay where the mouse finds it.
  await expect.poll(() => toggle(page, "蓄水池进水阀").evaluate(isScrolledToEnd)).toBe(true);
  const inlet = await middleOf(toggle(page, "蓄水池进水阀"));
  await page.mouse.move(inlet.x, inlet.y);
  await page.mouse.up();
  await answerPrompt(page, "供水");
  await expect(button(page, "分组 供水")).toBeAttached();
  expect(await bodies(control, "POST", "group/new")).toEqual([
    { device_id, device_list: members(18, 1), group_name: "供水" },
  ]);
  expect(await commands(control)).toEqual([]);
});

test("分组可以新建、改名、删除；删按钮被拒绝时选择还在", async ({ page, control }) => {
  await openPanel(page, control);
  await choose(page, "添加", "创建分组");
  await answerPrompt(page, "东棚");
  await tick(page, "东棚卷帘").tap();
  await button(page, "完成").tap();
  await button(page, "重命名东棚").tap();
  await answerPrompt(page, "一号棚");
  await hold(button(page, "分组 一号棚"), () => page.getByText('是否删除"一号棚"?').waitFor());
  await button(page, "确认").tap();
  await expect(toggle(page, "东棚卷帘")).toBeVisible();

  await choose(page, "更多", "管理控制开关");
  await tick(page, "一号水泵").tap();
  await tick(page, "滴灌阀").tap();
  await control.answer({ method: "DELETE", path: `${API}/config/one/*`, body: { code: 500, msg: "设备忙" } });
  await button(page, "删除").tap();
  await expectToast(page, "设备忙");
  await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(2);
  await button(page, "删除").click();
  await expect(toggle(page, "东棚卷帘")).toBeVisible();
  await expect(page.getByText("一号水泵")).toHaveCount(0);
  expect(await bodies(control, "DELETE", "config/one/*")).toEqual([
    [1, 3],
    [1, 3],
  ]);
  expect(await commands(control)).toEqual([]);
});

test("新建一个周期运行的按钮，再改动一个带定时的", async ({ page, control }) => {
  await openPanel(page, control);
  await choose(page, "添加", "创建按钮");
  await field(page, "控制名称").fill("雾化泵");
  await choose(page, "控制类型 请选择控制类型", "开关");
  await button(page, "请选择I/O口序号").tap();
  await expect(radio(page, "0")).toBeDisabled();
  await radio(page, "39").tap();
  await page.getByRole("dialog").getByRole("button", { name: "返回" }).tap();
  await choose(page, "自动控制 请选择控制类型", "周期控制");
  await button(page, "请选择工作时段").tap();
  await page.getByRole("slider").nth(2).press("ArrowDown");
  await confirm(page);
  await field(page, "生效间隔时间(分钟)").fill("5");
  await field(page, "持续时间(秒)").fill("30");
  await button(page, "重复 请选择").tap();
  await tick(page, "周三").tap();
  await confirm(page);
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await button(page, "确定").tap();
  await expect(toggle(page, "雾化泵")).toBeAttached();
  const times = { start_time: { hour: 0, minute: 0 }, end_time: { hour: 1, minute: 0 } };
  expect(await bodies(control, "POST", "config/one/*")).toEqual([
    {
      alias_name: "雾化泵",
      control_model: 1,
      open_pin: 39,
      close_pin: 39,
      color: "#2B9A4E",
      circle_config: { ...times, interval: 300, duration: 30, week: [0, 0, 1, 0, 0, 0, 0] },
      fixed_time_config: null,
    },
  ]);

  await button(page, "设置施肥泵").tap();
  await button(page, "I/O口 7 开").tap();
  await expect(radio(page, "7")).toBeChecked();
  await expect(radio(page, "27")).toBeEnabled();
  await button(page, "重置").tap();
  await confirm(page);
  await button(page, "请选择打开的I/O").tap();
  await radio(page, "7").tap();
  await confirm(page);
  await button(page, "删除定时1").tap();
  await expect(button(page, "17:30")).toBeVisible();
  await button(page, "删除定时1").click();
  await expect(button(page, "自动控制 请选择控制类型")).toBeVisible();
  await radio(page, "青色").tap();
  await button(page, "确定").tap();
  await expect
    .poll(() => bodies(control, "PUT", "config/one/*"))
    .toMatchObject([{ route: 8, open_pin: 7, close_pin: 27, color: "#26E5C4", fixed_time_config: null }]);
});

test("操作记录等按钮加载完才能打开，写着按钮的名字，可以按开关和日期筛选", async ({ page, control }) => {
  await signInAtTools(page);
  const load = await slowLoad(page);
  await openRoute(page, "ControllerDetail", { deviceID: device_id });
  await expect(button(page, "更多")).toBeDisabled();
  load.arrive();
  await choose(page, "更多", "操作记录");
  await expect(page.getByRole("heading", { name: "操作记录(控制器1)" })).toBeVisible();
  await expect(page.getByText("北区喷灌").first()).toBeVisible();
  await button(page, "全部开关").tap();
  await page.getByRole("slider").press("ArrowDown");
  await confirm(page);

  const pickDay = async (entry: string | RegExp, day: number) => {
    await button(page, entry).last().tap();
    await page.getByRole("dialog").getByText(String(day), { exact: true }).tap();
    await confirm(page);
    await expect(page.getByRole("dialog")).toHaveCount(0);
  };
  await pickDay("开始日期", 16);
  await pickDay("结束日期", 15);
  await expectToast(page, "结束时间不能小于开始时间");
  await pickDay(/-15$/, 16);

  const day = (time: string) => expect.stringMatching(`^\\d{4}-\\d\\d-16 ${time}$`);
  await expect
    .poll(() => control.queries(`/v1/control/data/log/${device_id}`))
    .toMatchObject([
      { page_no: "0", page_size: "100", start_time: "", end_time: "", route: "" },
      { start_time: "", route: "1" },
      { page_no: "0", start_time: day("00:00:00"), end_time: day("23:59:59"), route: "1" },
    ]);
});

/** Renames a valve while the panel can't load again. */
async function renameUnheard(page: Page) {
  await page.route(`**${API}/config/one/*`, async (route) => {
    await page.route(`**${API}/config/${device_id}`, (list) => list.abort());
    await route.continue();
  });
  await button(page, "设置滴灌阀").tap();
  await field(page, "控制名称").fill("南阀");
  await button(page, "确定").tap();
  await expect(toggle(page, "南阀")).toBeVisible();
}

test("按钮改了名、删掉之后，面板迟迟没重新加载出来：看到的也不是旧的", async ({ page, control }) => {
  await openPanel(page, control);
  await renameUnheard(page);
  await choose(page, "更多", "管理控制开关");
  await tick(page, "南阀").tap();
  await button(page, "删除").tap();
  await expect(toggle(page, "东棚卷帘")).toBeVisible();
  await expect(toggle(page, "南阀")).toHaveCount(0);
});

test("分组还没来：改名马上看得到，删除要等分组", async ({ page, control }) => {
  await page.route(`**${API}/group/${device_id}`, () => {});
  await openPanel(page, control);
  await renameUnheard(page);
  await button(page, "更多").tap();
  await expect(button(page, "设备日志")).toBeVisible();
  await expect(button(page, "管理控制开关")).toHaveCount(0);
});

test("分组来得很慢：水泵先出来，照样能开关，长按想挪动的不会开", async ({ page, control }) => {
  await signInAtTools(page);
  const late = gate();
  await page.route(`**${API}/group/${device_id}`, (route) => late.opened.then(() => route.continue()));
  await openRoute(page, "ControllerDetail", { deviceID: device_id });
  await hold(button(page, "通风机"), () => page.waitForTimeout(1000));
  await button(page, "一号水泵").tap();
  await expect.poll(() => commands(control)).toEqual([[{ duration: 0, route: 1, status: 1 }]]);
  await expect(toggle(page, "南区喷灌")).toBeAttached();
  late.open();
  await expect(button(page, "分组 喷灌")).toBeVisible();
  await expect(toggle(page, "南区喷灌")).toHaveCount(0);
});

test("只有控制器的名称来得慢：水泵和分组一起出来", async ({ page }) => {
  await signInAtTools(page);
  await page.route(`**/config/pro/out/${device_id}/*`, () => {});
  await openRoute(page, "ControllerDetail", { deviceID: device_id });
  await expect(button(page, "一号水泵")).toBeVisible();
  await expect(button(page, "分组 喷灌")).toBeVisible({ timeout: 100 });
});

test("重新加载时只丢了分组和名称：文件夹和标题都还在", async ({ page, control }) => {
  await openPanel(page, control);
  const config = await control.api<{ route: number }[]>(1, "GET", `${API}/config/${device_id}`);
  const pump = config.data.find(({ route }) => route === 1);
  await control.api(1, "PUT", `${API}/config/one/${device_id}`, { ...pump, alias_name: "井泵" });
  for (const lost of [`**${API}/group/${device_id}`, `**/config/pro/out/${device_id}/*`])
    await page.route(lost, (route) => route.abort());
  await control.closeSockets();
  await expect(button(page, "井泵")).toBeVisible();
  await expect(button(page, "分组 喷灌")).toBeVisible();
  await expect(page.getByRole("heading", { name: "控制器1", exact: true })).toBeVisible();
});

test("面板没加载出来，也能打开写着按钮名字的操作记录", async ({ page, control }) => {
  await control.answer({ path: `${API}/config/*`, body: { code: 500, msg: "系统繁忙" } });
  await signInAtTools(page);
  await openRoute(page, "ControllerDetail", { deviceID: device_id });
  await expect(button(page, "重试")).toBeVisible();
  await choose(page, "更多", "操作记录");
  await expect(page.getByRole("heading", { name: "操作记录(控制器1)" })).toBeVisible();
  await expect(page.getByText("北区喷灌").first()).toBeVisible();
});

test("只是关注的控制器：直说没有权限，也没有可按的开关", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "ControllerDetail", { deviceID: "D151101" });
  await expect(page.getByText("您暂无权限查看哦")).toBeVisible();
  await expect(button(page, "添加")).toBeDisabled();
  await expect(page.getByRole("switch")).toHaveCount(0);
});
