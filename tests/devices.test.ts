import type { Page } from "@playwright/test";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  holdBack,
  openDeviceTab,
  scrollTo,
  slide,
  swipe,
  tab,
  test,
  turnWheel,
} from "./support";

const REFUSED = { code: 500, msg: "服务器忙" };
const GROUPS = "/v1/device/config/menu";
const FARMS_AND_LANDS = "/v1/farm/farm/landparcel/associate";
const LISTS = "/v1/device/config/device/*/list";

const card = (page: Page, name: string) => page.getByRole("button", { name: new RegExp(`^${name} \\d+/\\d+ 在线$`) });

test.use({ hasTouch: true });

test.describe("设备页", () => {
  test("两种网关是两张卡片；手指下拉重新计数，失败时卡片还在", async ({ page, control }) => {
    await openDeviceTab(page);
    await expect(card(page, "网关")).toHaveText(/1\/2 在线/);
    await expect(card(page, "Wi-Fi网关")).toHaveText(/3\/4 在线/);

    await control.api(1, "DELETE", "/v1/device/config/unbind/D040004/4");
    await swipe(card(page, "全景监测仪"), [0, 200]);
    await expect(card(page, "网关")).toHaveText(/0\/1 在线/);

    await control.answer({ path: GROUPS, body: REFUSED });
    await swipe(card(page, "全景监测仪"), [0, 200]);
    await expectToast(page, REFUSED.msg);
    await expect(card(page, "网关")).toBeVisible();
    expect(await control.queries(GROUPS)).toEqual(Array(3).fill({ farm_id: "", land_id: "" }));
    expect(await control.queries("/v1/farm/farm/landparcel/associate")).toHaveLength(1);
  });

  test("第一次打开时，设备类型的名字晚到也会补上", async ({ page }) => {
    const lateNames = await holdBack(page, /device\/type\/list/);
    await openDeviceTab(page);
    await expect(card(page, "田间监测仪")).toBeVisible();
    await lateNames();
    await expect(card(page, "网关")).toBeVisible();
  });

  test("按农场和地块筛选：迟到的回答不算，列表带着同样的筛选", async ({ page, control }) => {
    await openDeviceTab(page);
    await expect(card(page, "田间监测仪")).toHaveText(/\/70 在线/);

    const lateAnswer = await holdBack(page, /menu\?farm_id=F5/);
    await turnWheel(button(page, "全部农场"), 1);
    await expect(card(page, "田间监测仪")).toHaveCount(0);
    await turnWheel(button(page, "溪口农场"), 1);
    await expect(card(page, "田间监测仪")).toHaveText(/\/30 在线/);
    await lateAnswer();
    await expect(card(page, "田间监测仪")).toHaveText(/\/30 在线/);

    await turnWheel(button(page, "全部地块"), 1);
    await card(page, "田间监测仪").filter({ hasText: "/25" }).click();
    await expect(button(page, "示范棚监测仪")).toBeVisible();
    const [first] = await control.requests({ path: LISTS });
    expect(first?.query).toEqual({ page_no: "0", page_size: "20", farm_id: "F1", land_id: "L101", name: "" });
    expect(first?.body).toHaveLength(25);

    await button(page, "返回").click();
    await turnWheel(button(page, "青禾示范农场"), 0);
    await expect(button(page, "全部地块")).toBeVisible();
    await expect(card(page, "田间监测仪")).toHaveText(/\/30 在线/);

    // What has become of the farms meanwhile is known on coming back.
    await tab(page, "工具").click();
    const farms = [{ farm: { id: "F1", farm_name: "改名的农场" } }];
    await control.answer({ path: FARMS_AND_LANDS, body: { code: 200, data: farms } });
    await tab(page, "设备").click();
    await expect(button(page, "改名的农场")).toBeVisible();
  });

  test("右上角的加号：设备页去扫码，智能页弹出菜单，可以新建控制组", async ({ page, control }) => {
    const menu = page.getByRole("dialog", { name: "添加" });
    const openMenu = async () => {
      await button(page, "添加联动或控制组").click();
      await expect(menu).toBeVisible();
    };
    const createGroup = async (name: string) => {
      await openMenu();
      await button(page, "创建控制组").click();
      await field(page, "请输入").fill(name);
      await button(page, "确认").click();
    };
    await openDeviceTab(page);
    await button(page, "添加设备").click();
    await button(page, "返回").click();

    await tab(page, "智能页").click();
    await expect(card(page, "田间监测仪")).toHaveCount(0);
    await openMenu();
    await page.touchscreen.tap(100, 600);
    await expect(menu).toHaveCount(0);

    await createGroup("");
    await expectToast(page, "分组名称不能为空");
    await createGroup(" 东棚水泵 ");
    await button(page, "返回").click();
    const bodies = (await control.requests({ path: "/v1/device/control/group" })).map(({ body }) => body);
    const noMembers = { user_list: [], device_list: [] };
    expect(bodies).toEqual([noMembers, { group_name: "东棚水泵", ...noMembers }]);

    await tab(page, "设备页").click();
    await card(page, "田间监测仪").click({ trial: true });
    // Once at the start, and once after the refusal.
    expect(await control.queries(GROUPS)).toHaveLength(2);
  });
});

test.describe("设备列表", () => {
  const lamp = (page: Page, n: number) => button(page, `虫情灯${n}`);
  const pagesAsked = async (control: ControlClient) => (await control.queries(LISTS)).map(({ page_no }) => page_no);

  async function search(page: Page, text: string) {
    await field(page, "请输入设备名称搜索").fill(text);
    await page.keyboard.press("Enter");
  }

  async function swipeAndDelete(page: Page, n: number, answer = "确认") {
    await slide(lamp(page, n), [-140, 0]);
    await button(page, `删除虫情灯${n}`).tap();
    await expect(page.getByText(`是否删除 虫情灯${n} ?`)).toBeVisible();
    await button(page, answer).tap();
  }

  test.beforeEach(async ({ page }) => {
    await openDeviceTab(page);
    await card(page, "虫情灯").click();
    await expect(lamp(page, 2)).toBeVisible();
  });

  test("用手指一页页翻到最后一页，之后不再请求", async ({ page, control }) => {
    await expect(async () => {
      await swipe(page.locator("body"), [0, -350]);
      await expect(lamp(page, 45)).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [0] });
    await scrollTo(lamp(page, 2), -2000);
    await scrollTo(lamp(page, 45), 2000);
    expect(await pagesAsked(control)).toEqual(["0", "1", "2"]);
  });

  test("左滑删除：被拒绝时还在；删除后下一页不漏设备，设备页重新计数", async ({ page, control }) => {
    await control.answer({ method: "DELETE", path: "/v1/device/config/unbind/D130004/13", body: REFUSED });
    await swipeAndDelete(page, 4);
    await expectToast(page, REFUSED.msg);

    await swipeAndDelete(page, 4);
    await expectToast(page, "删除成功！");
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
    await button(page, "设备数据").tap();
    await expect(page.getByText("设备ID：D130002")).toBeVisible();
  });

  test("搜索：输入什么就搜什么，最后一次搜索说了算，清空后回到全部", async ({ page, control }) => {
    await search(page, "1号&2#");
    await expect(lamp(page, 2)).toHaveCount(0);
    await expect.poll(async () => (await control.queries(LISTS)).at(-1)?.name).toBe("1号&2#");
    await expect(page.getByText("没有找到相关设备")).toBeVisible();

    const lateAnswer = await holdBack(page, /name=3$/);
    await search(page, "3");
    await search(page, "45");
    await expect(lamp(page, 45)).toBeVisible();
    await lateAnswer();
    await expect(button(page, /^虫情灯\d+$/)).toHaveText([/虫情灯45/]);

    await search(page, "");
    await expect(lamp(page, 2)).toBeVisible();
  });
});
