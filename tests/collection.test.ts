import type { Page } from "@playwright/test";
import {
  button,
  expect,
  expectSignedIn,
  field,
  openRoute,
  radio,
  scrollTo,
  signInAtTools,
  slide,
  test,
} from "./support";

test.use({ hasTouch: true });

const DEVICES = "/v1/device/common/list/condition";
const FARMS = "/v1/farm/farm/list/condition";

const card = (page: Page, name: string) => page.getByText(name, { exact: true });

async function askToRemove(page: Page, name: string) {
  await slide(card(page, name), [-90, 0]);
  await button(page, `删除${name}`).click();
}

test("取消关注后下一页不漏农场；没搜索的字不混进后面的页", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "Collection");
  await askToRemove(page, "共享农场7");
  await button(page, "确认").click();
  await expect(card(page, "共享农场7")).toHaveCount(0);

  await field(page, "输入名称搜索").fill(" 农场3 ");
  await scrollTo(card(page, "共享农场17"), 200);
  await field(page, "输入名称搜索").press("Enter");
  await expect(page.getByText(/^共享农场\d+$/)).toHaveText(["共享农场30", "共享农场31"]);
  expect((await control.queries(FARMS)).filter(({ name }) => name)).toMatchObject([{ page_no: "0", name: "农场3" }]);
});

test("筛选只在确定后生效，重启后还在；自己的设备删不掉", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "Collection");
  await button(page, "筛选").click();
  await radio(page, "我的").click();
  await page.getByTestId("mask").click({ position: { x: 100, y: 450 } });
  await button(page, "农场").click();
  await radio(page, "设备").click();
  await radio(page, "田间监测仪").click();
  await expect(card(page, "田间监测仪1101")).toBeVisible();

  await button(page, "区域").click();
  await radio(page, "北京市").click();
  await page.getByRole("radiogroup", { name: "城市" }).getByRole("radio", { name: "全部" }).click();
  await expect(page.getByText("没有找到相关设备")).toBeVisible();
  await button(page, "排序").click();
  await radio(page, "名称倒序").click();
  await button(page, "筛选").click();
  await expect(radio(page, "关注的")).toBeChecked();
  await radio(page, "我的").click();
  await radio(page, "离线").click();
  await button(page, "确定").click();
  await expect(card(page, "田间监测仪2")).toBeVisible();

  await control.clearRequests();
  await page.reload();
  await expectSignedIn(page);
  await openRoute(page, "Collection");
  await askToRemove(page, "田间监测仪2");
  await expect(page.getByText("拥有或授权的设备会默认出现在收藏中，无法删除")).toBeVisible();
  expect(await control.queries(DEVICES)).toMatchObject([
    { region_id: "11", owner: "1", status: "0", device_type: "1", order_file: "1", order_direct: "1" },
  ]);
});
