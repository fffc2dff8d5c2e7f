import type { Page } from "@playwright/test";
import {
  button,
  expect,
  expectToast,
  field,
  holdBack,
  mapView,
  openRoute,
  radio,
  scrollTo,
  shownRoute,
  signInAtTools,
  slide,
  tab,
  test,
} from "./support";

const BUSY = { code: 500, msg: "服务繁忙" };
const UNITS = "/v1/common/unit";
const OWN_FARM = { farmID: "F1", owner: 1 };

const box = (page: Page, name: string) => page.getByRole("checkbox").and(page.getByTestId(name));

const openLand = (page: Page, land_parcel_id: string, farm_id = "F1", is_owner = 1) =>
  openRoute(page, "LandDetail", { farm_id, is_owner, landInfo: { land_parcel_id, land_parcel_name: "东地" } });

test.use({ hasTouch: true });
test.beforeEach(({ page }) => signInAtTools(page));

test("设备绑定到农场再解绑：换类型清掉勾选，下一页不漏设备，回来数字是新的", async ({ page, control }) => {
  await openRoute(page, "FarmDevices", { farmID: "F2", owner: 1 });
  await expect(page.getByText("尚无设备绑定到此农场")).toBeVisible();
  await button(page, "绑定设备到农场").click();
  await box(page, "测风仪4").click();
  await button(page, "按类型筛选").click();
  await radio(page, "虫情灯").click();
  await expect(button(page, "确定添加 (0)")).toBeDisabled();

  await box(page, "虫情灯7").click();
  await box(page, "虫情灯6").click();
  await control.answer({ path: "/v1/farm/device/v2/bind/F2", body: BUSY });
  await button(page, "确定添加 (2)").click();
  await expectToast(page, "服务繁忙");
  await button(page, "确定添加 (2)").click();
  await expect(button(page, "确定添加 (0)")).toBeVisible();
  await expect(box(page, "虫情灯6")).toHaveCount(0);
  // It has moved up into the page that was already read.
  await scrollTo(box(page, "虫情灯26"), 300);

  await button(page, "返回").click();
  await button(page, "虫情灯 2/2 在线").click();
  await button(page, "管理").click();
  await box(page, "虫情灯7").click();
  await button(page, "确定解绑 (1)").click();
  await expect(page.getByText("是否解绑这 1 台设备 ?")).toBeVisible();
  await button(page, "确认").click();
  await expect(button(page, "确定解绑 (0)")).toBeVisible();
  const [unbound] = await control.requests({ method: "DELETE", path: "/v1/farm/device/v2/bind/F2" });
  expect(unbound?.body).toEqual([{ device_id: "D130007", device_type: 13, device_name: "虫情灯7" }]);
  await button(page, "返回").click();
  await expect(button(page, "虫情灯 1/1 在线")).toBeVisible();
});

test("添加一种作物，再把它删掉", async ({ page, control }) => {
  await openRoute(page, "FarmCrops", { farmID: "F2", owner: 1 });
  await button(page, "添加作物").click();
  await field(page, "作物名称").fill("河湾沙果");
  await button(page, "请选择作物类型").click();
  await field(page, "输入要查找的作物类型").fill("迷你沙果");
  await page.keyboard.press("Enter");
  await expect(page.getByText("已加载完毕")).toBeVisible();
  await button(page, "水果 - 鲜果类 - 迷你沙果").click();
  await field(page, "作物售价").fill("12.5");
  expect(await control.count(UNITS)).toBe(0);
  await button(page, "售价单位 请选择").click();
  await expect(button(page, "斤")).toBeVisible();
  await expect(button(page, "元/千克")).toHaveCount(0);
  await button(page, "斤").click();
  await button(page, "保存").click();

  const card = button(page, "河湾沙果");
  await expect(card).toContainText("水果 - 迷你沙果12.5/斤");
  await slide(card, [-120, 0]);
  await button(page, "删除河湾沙果").click();
  await expect(page.getByText("是否删除作物 河湾沙果 ?")).toBeVisible();
  await button(page, "确认").click();
  await expect(page.getByText("尚无作物，点击右上角进行添加")).toBeVisible();
  expect(await control.count("/v1/farm/crop/v2/brand/*/F2", "DELETE")).toBe(1);
});

test("给地块选作物，农场还没有作物：当场添加一种就能选", async ({ page }) => {
  await openRoute(page, "LandCropSelector", { farm_id: "F2" });
  await expect(page.getByText("农场还没有作物")).toBeVisible();
  await button(page, "添加作物").tap();
  await field(page, "作物名称").fill("东头番茄");
  await button(page, "请选择作物类型").tap();
  await button(page, "番茄").tap();
  await button(page, "保存").tap();
  await page.getByRole("checkbox", { name: /^东头番茄/ }).tap();
  await expect(button(page, "完成")).toBeEnabled();
});

test("作物没加载出来就没有栏可填，“保存”先重新加载，不会冲掉图片和描述", async ({ page, control }) => {
  await openRoute(page, "FarmCrops", OWN_FARM);
  await control.answer({ path: "/v1/farm/crop/v2/brand/R102", body: BUSY });
  await button(page, "草莓").click();
  await expect(page.getByText("加载失败")).toBeVisible();
  await expect(field(page, "作物描述")).toHaveCount(0);
  await button(page, "保存").click();
  await expect(field(page, "作物描述")).toHaveValue("当季草莓，现采现发。");
  await field(page, "作物名称").fill("奶油草莓");
  await button(page, "保存").click();
  await expect(button(page, "奶油草莓")).toBeVisible();

  const kept = { brand_desc: "当季草莓，现采现发。", brand_pictures: expect.stringMatching(/R102.jpg,.*R102b.jpg$/) };
  expect(await control.requests({ method: "PUT", path: "/v1/farm/crop/**" })).toMatchObject([{ body: kept }]);
});

test("作物没存成，已经加载的表单不说“加载失败”，也不跳动", async ({ page }) => {
  await openRoute(page, "AddCrop", { mode: "alter", farmID: "F1", brandID: "R102" });
  const name = field(page, "作物名称");
  await expect(name).toHaveValue("草莓");
  const top = async () => (await name.boundingBox())?.y;
  const place = await top();
  let lost = 0;
  await page.route(/brand\/R102/, (route) => route.abort().then(() => lost++));
  await button(page, "保存").tap();
  await expectToast(page, "服务未相应");
  // The save, and the load that looks again after it.
  await expect.poll(() => lost).toBe(2);
  await page.waitForTimeout(200);
  expect(await top()).toBe(place);
});

for (const [route, params, answer, name, stored] of [
  ["AddCrop", { mode: "alter", farmID: "F1", brandID: "R102" }, /brand\/R102/, "作物描述", /现采现发/],
  ["FarmReview", { farmID: "F1" }, /base\/info\/F1/, "负责人", /./],
] as const)
  test(`${route}：弱网上内容还没来，没有看似空着的栏可填`, async ({ page }) => {
    await page.clock.install();
    const letThrough = await holdBack(page, answer);
    await openRoute(page, route, params);
    await expect(page.getByRole("progressbar", { name: "请稍作等待" })).toBeVisible();
    await expect(page.getByRole("progressbar", { name: "加载中" })).toHaveCount(0);
    await page.clock.fastForward(3000);
    await expect(page.getByRole("progressbar", { name: "请稍作等待" })).toBeHidden();
    await expect(button(page, /^(保存|提交)$/)).toBeDisabled();
    await expect(field(page, name)).toHaveCount(0);
    await letThrough();
    await expect(field(page, name)).toHaveValue(stored);
  });

test("地块的作物、设备和预警：打开时一起加载，各自增删", async ({ page, control }) => {
  await openLand(page, "L101");
  await expect.poll(() => control.count("/v1/intelligent/land/warning/instant/land/L101")).toBe(1);
  await expect
    .poll(() => control.queries("/v1/device/common/list/condition"))
    .toContainEqual(expect.objectContaining({ land_id: "L101" }));

  await button(page, "添加作物").click();
  await page.getByRole("checkbox", { name: /^甜椒/ }).click();
  await button(page, "完成").click();
  await expect
    .poll(() => control.requests({ path: "/v1/farm/landparcel/brand/bind" }))
    .toMatchObject([{ body: { land_parcel_id: "L101", brand_id_list: ["R101", "R102", "R104"] } }]);
  await expect(button(page, "删除甜椒")).toBeAttached();
  await slide(page.getByText("水果-草莓").first(), [-120, 0]);
  await button(page, "删除草莓").click();
  await expect(page.getByText("水果-草莓")).toHaveCount(0);

  await tab(page, "预警").click();
  await control.answer({ path: "/v1/intelligent/land/warning/instant/disable/*", body: BUSY });
  await page.getByRole("switch").click();
  await expectToast(page, BUSY.msg);
  await expect(page.getByRole("switch")).toBeChecked();
  await page.getByRole("switch").click();
  await expect.poll(() => control.count("/v1/intelligent/land/warning/instant/disable/*")).toBe(2);

  await tab(page, "设备").click();
  await slide(button(page, "示范棚监测仪"), [-120, 0]);
  await button(page, "删除示范棚监测仪").click();
  await expect(button(page, "示范棚监测仪")).toHaveCount(0);
  await button(page, "添加设备").click();
  await box(page, "示范棚监测仪").click();
  await button(page, "确定添加 (1)").click();
  await expect(button(page, "确定添加 (0)")).toBeVisible();
  await button(page, "返回").click();
  await expect(button(page, "示范棚监测仪")).toBeVisible();
  await scrollTo(button(page, "田间监测仪25"));
});

test("没有预警的地块经过模板列表去添加；访客不能删除", async ({ page }) => {
  await openLand(page, "L102");
  await tab(page, "预警").click();
  await button(page, "添加预警").click();
  await button(page, "跳过").click();
  const params = { mode: "add", landID: "L102", landName: "东地", farmID: "F1" };
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "AddLandForewarning", params });

  await openLand(page, "L601", "F6", 0);
  await expect(page.getByText("水果-蓝莓")).toBeVisible();
  await expect(button(page, /^删除/)).toHaveCount(0);
});

test("地块没删成，地图停在看到的地方", async ({ page, control }) => {
  await openRoute(page, "FarmLands", OWN_FARM);
  const land = button(page, "地块 4号甜椒地");
  await expect(land).toBeAttached();
  await mapView(page).press("-");
  await land.press("Enter");
  const place = await land.boundingBox();
  await control.answer({ method: "DELETE", path: "/v1/farm/landparcel/", body: BUSY });
  await button(page, "删除").click();
  await button(page, "确认").click();
  await expectToast(page, BUSY.msg);
  await expect.poll(() => control.count("/v1/farm/farm/detail/F1")).toBe(2);
  await page.waitForTimeout(500);
  expect(await land.boundingBox()).toEqual(place);
});

test("农场没加载出来也能新建地块，之后能删除；授权的农场只能看", async ({ page, control }) => {
  await control.answer({ path: "/v1/farm/farm/detail/F2", body: BUSY });
  await openRoute(page, "FarmLands", { farmID: "F2", owner: 1 });
  await expect(page.getByText("农场加载失败")).toBeVisible();
  await button(page, "新建地块").click();
  await button(page, "确认").click();
  for (const position of [
    { x: 100, y: 200 },
    { x: 300, y: 200 },
    { x: 200, y: 400 },
  ])
    await mapView(page).click({ position });
  await button(page, "确定").click();
  await field(page, "地块名称").fill("河边地");
  await expect(button(page, "面积单位 亩")).toBeVisible();
  await button(page, "保存").click();
  await expect(button(page, "新建地块")).toBeVisible();

  await button(page, "地块 河边地").press("Enter");
  await button(page, "删除").click();
  await expect(page.getByText("是否删除地块 河边地 ？")).toBeVisible();
  await button(page, "确认").click();
  await expect(button(page, /河边地/)).toHaveCount(0);

  await openRoute(page, "FarmLands", { farmID: "F5", owner: 2 });
  await button(page, "地块 1号番茄地").press("Enter");
  await expect(button(page, "查看地块 1号番茄地")).toBeVisible();
  await expect(button(page, /新建地块|编辑|删除/)).toHaveCount(0);
  await button(page, "查看地块 1号番茄地").click();
  await expect
    .poll(() => shownRoute(page))
    .toMatchObject({ name: "LandDetail", params: { farm_id: "F5", is_owner: 0 } });
});
