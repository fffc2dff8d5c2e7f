import type { Locator, Page } from "@playwright/test";
import {
  button,
  type ControlClient,
  expect,
  field,
  fingersOn,
  gate,
  middleOf,
  openRoute,
  shown,
  signInAtTools,
  slip,
  test,
  toggle,
} from "./support";

// High enough for a node's whole page.
test.use({ hasTouch: true, viewport: { width: 390, height: 1600 } });

interface Screen {
  what: string;
  route: [name: string, params: object];
  /** Brings the switches. */
  answer: string;
  pump: (page: Page) => Locator;
}

const PANEL: Screen = {
  what: "控制器面板",
  route: ["ControllerDetail", { deviceID: "D150001" }],
  answer: "**/control/control/config/*",
  pump: (page) => button(page, "一号水泵"),
};
const GROUP: Screen = {
  what: "控制组",
  route: ["ControlGroup", { group: { id: "G1", group_name: "东棚灌溉" } }],
  answer: "**/control/group/device/list/**",
  pump: (page) => toggle(page, "供电节点51"),
};
const NODE: Screen = {
  what: "节点的功能",
  route: ["DeviceDetail", { deviceID: "D060051", deviceType: 6 }],
  answer: "**/config/node/all/config/list/**",
  pump: (page) => toggle(page, "滴灌阀开关"),
};

const commands = async (control: ControlClient) =>
  (await control.count("/v1/control/control/remote/control/*")) +
  (await control.count("/v1/device/config/sensor/control/list/**"));

/** From here on only the test moves the clock. */
const stopClock = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 5000);

/** Opens a screen and finds out where its pump lies. */
async function findPump(page: Page, { route, pump }: Screen) {
  await page.clock.install();
  await signInAtTools(page);
  await openRoute(page, ...route);
  await pump(page).tap({ trial: true });
  return middleOf(pump(page));
}

/** Keeps the next answer on its way, and stops the clock once `ask` has asked for it. */
async function delayAnswer(page: Page, { answer }: Screen, ask: () => Promise<unknown>) {
  const late = gate();
  await page.route(answer, (route) => late.opened.then(() => route.continue()), { times: 1 });
  const asked = page.waitForRequest(answer);
  await ask();
  await asked;
  await button(page, "返回").tap({ trial: true });
  await stopClock(page);
  return late.open;
}

async function reopenSlowly(page: Page, screen: Screen) {
  await button(page, "返回").tap();
  return delayAnswer(page, screen, () => openRoute(page, ...screen.route));
}

for (const screen of [PANEL, GROUP, NODE])
  test(`${screen.what}来得慢，等不及又按一下：开不了刚出现的水泵`, async ({ page, control }) => {
    const { x, y } = await findPump(page, screen);
    const arrive = await reopenSlowly(page, screen);
    const pump = screen.pump(page);
    await page.touchscreen.tap(x, y);
    arrive();
    await expect(pump).toBeAttached();
    await page.clock.runFor(450);
    await page.touchscreen.tap(x, y);
    await page.clock.runFor(1000);
    await page.clock.resume();
    await pump.tap({ trial: true });
    expect(await commands(control)).toBe(0);
    await pump.tap();
    await expect.poll(() => commands(control)).toBe(1);
  });

for (const screen of [PANEL, GROUP, NODE])
  test(`${screen.what}回应得慢，等不及又按一下：取消不了刚执行的命令`, async ({ page, control }) => {
    const { x, y } = await findPump(page, screen);
    await stopClock(page);
    await page.touchscreen.tap(x, y);
    await page.clock.runFor(1000);
    await expect.poll(() => commands(control)).toBe(1);
    const pump = screen.pump(page);
    await expect(pump).toBeEnabled();
    await page.clock.runFor(450);
    await page.touchscreen.tap(x, y);
    await page.clock.runFor(1000);
    await page.clock.resume();
    await pump.tap({ trial: true });
    expect(await commands(control)).toBe(1);
    await pump.tap();
    await expect.poll(() => commands(control)).toBe(2);
  });

test("手指放下时还没有水泵，抬起时才有：不算按了它", async ({ page, control }) => {
  const { x, y } = await findPump(page, PANEL);
  const arrive = await reopenSlowly(page, PANEL);
  const back = await middleOf(button(page, "返回"));
  const { move } = await fingersOn(button(page, "返回"));
  await move([{ x: x - back.x, y: y - back.y }], [], async () => {
    arrive();
    await expect(PANEL.pump(page)).toBeAttached();
    await page.clock.runFor(2000);
  });
  await page.clock.runFor(1000);
  await page.clock.resume();
  await PANEL.pump(page).tap({ trial: true });
  expect(await commands(control)).toBe(0);
});

test("断线后面板自己重新加载，按钮挪了位置：瞄着原来那个的手指，开不了挪过来的", async ({ page, control }) => {
  const { x, y } = await findPump(page, PANEL);
  await expect.poll(() => control.sockets()).toHaveLength(1);
  await control.api(1, "DELETE", "/v1/control/control/config/one/D150001", [1]);
  const arrive = await delayAnswer(page, PANEL, () => control.closeSockets());
  arrive();
  await expect(PANEL.pump(page)).toHaveCount(0);
  for (const pause of [300, 600, 500]) {
    await page.clock.runFor(pause);
    await page.touchscreen.tap(x, y);
  }
  await page.clock.runFor(1000);
  await page.clock.resume();
  await toggle(page, "东棚卷帘").tap({ trial: true });
  expect(await commands(control)).toBe(0);
});

test("点旁边关掉页面自己的菜单，等不及又按一下：开不了菜单下面的", async ({ page, control }) => {
  await findPump(page, PANEL);
  const fan = button(page, "通风机");
  const { x, y } = await middleOf(fan);
  await button(page, "添加").tap();
  await button(page, "创建按钮").tap({ trial: true });
  await stopClock(page);
  await page.touchscreen.tap(x, y);
  await expect(button(page, "创建按钮")).toHaveCount(0);
  await page.clock.runFor(450);
  await page.touchscreen.tap(x, y);
  await page.clock.runFor(1000);
  await page.clock.resume();
  await fan.tap({ trial: true });
  expect(await commands(control)).toBe(0);
});

async function renameGroup(page: Page) {
  await button(page, "重命名备用").tap();
  await field(page, "请输入分组名称").fill("冬季");
  await button(page, "确认").tap();
}

test("改名等了很久，等不及又按一下：开不了遮罩下面的", async ({ page, control }) => {
  const { x, y } = await findPump(page, PANEL);
  const late = gate();
  const saving = "**/control/control/group/*";
  await page.route(saving, (route) => late.opened.then(() => route.continue()), { times: 1 });
  const asked = page.waitForRequest(saving);
  await renameGroup(page);
  await asked;
  await stopClock(page);
  late.open();
  await expect(page.getByRole("progressbar", { name: "请稍作等待" })).toHaveCount(0);
  await page.clock.runFor(450);
  await page.touchscreen.tap(x, y);
  await page.clock.runFor(1000);
  await page.clock.resume();
  await PANEL.pump(page).tap({ trial: true });
  expect(await commands(control)).toBe(0);
});

test("改名之后面板迟迟没重新加载出来：水泵照样能关", async ({ page, control }) => {
  await findPump(page, PANEL);
  const late = gate();
  await page.route(PANEL.answer, (route) => late.opened.then(() => route.continue()), { times: 1 });
  const asked = page.waitForRequest(PANEL.answer);
  await renameGroup(page);
  await asked;
  await stopClock(page);
  await page.clock.runFor(1000);
  await PANEL.pump(page).tap();
  await expect.poll(() => commands(control)).toBe(1);
  late.open();
});

const removals = (control: ControlClient) => control.count("/v1/device/control/group/device/*", "DELETE");

test("按开关时手指滑了一下：露不出删除键，再按一下还是开关", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, ...GROUP.route);
  const pump = GROUP.pump(page);
  await slip(pump, [-26, 0]);
  const { x, y } = await middleOf(pump);
  await page.touchscreen.tap(x, y);
  await expect.poll(() => commands(control)).toBe(1);
  expect(await removals(control)).toBe(0);
});

test("划开一行后紧跟着的一下删不掉它，看清了再按才删", async ({ page, control }) => {
  const { x, y } = await findPump(page, GROUP);
  // Rested, or the browser would take the next tap for a wish to stop the movement.
  const { move } = await fingersOn(shown(page, "供电节点51"), 0.3);
  await move([{ x: 0, y: 0 }], [{ x: -110, y: 0 }], () => stopClock(page));
  await page.clock.runFor(400);
  await page.touchscreen.tap(x, y);
  await page.clock.runFor(1000);
  await page.clock.resume();
  await button(page, "删除供电节点51").tap({ trial: true });
  expect(await removals(control)).toBe(0);
  await button(page, "删除供电节点51").tap();
  await expect.poll(() => removals(control)).toBe(1);
});
