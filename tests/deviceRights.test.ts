import type { Page } from "@playwright/test";
import { deviceRef } from "./screens/samples";
import { button, expect, expectToast, field, openRoute, scan, shown, signInAtTools, slide, test } from "./support";

const SEARCH = "/back2Api/user/back/user/filter/";
const GRANT = "/back2Api/device/relationship/user/";

test.use({ hasTouch: true });

async function openRights(page: Page, id: string) {
  await signInAtTools(page);
  await openRoute(page, "DeviceAuthManager", { ...deviceRef(id), name: "东棚" });
}

async function search(page: Page, keyword: string) {
  await expect(page.getByText("请稍作等待")).toBeHidden();
  await field(page, "请输入对方手机号或昵称").fill(keyword);
  await field(page, "请输入对方手机号或昵称").press("Enter");
}

async function grant(page: Page, name: string, phone: string) {
  await button(page, `${name} ${phone}`).tap();
  await expect(shown(page, `确定授权给 ${name}(${phone}) ?`)).toBeVisible();
  await button(page, "确认").tap();
}

test("搜到人再授权：不能给自己，已关注的人改成授权，回来就在名单里，还能撤回", async ({ page, control }) => {
  const sent = async (start: string) =>
    (await control.requests({ path: `${start}**` })).map(({ method, path }) => `${method} ${path.slice(start.length)}`);
  await openRights(page, "D010001");
  await expect(shown(page, "授权时间： --/--")).toBeVisible();
  await button(page, "授权给新用户").tap();
  await expect(button(page, "查找")).toBeVisible();

  await button(page, "查找").tap();
  await expect(shown(page, "没有找到相关用户")).toBeVisible();
  await search(page, " 0000001 ");
  await expect(button(page, "小禾 13800000001")).toBeVisible();
  await control.answer({ path: `${SEARCH}*`, body: { code: 500, msg: "服务器忙" } });
  await search(page, "甲/乙?");
  await expectToast(page, "服务器忙");
  expect(await sent(SEARCH)).toEqual(["GET ", "GET 0000001", `GET ${encodeURIComponent("甲/乙?")}`]);

  await grant(page, "小禾", "13800000001");
  await expectToast(page, "无法授权给自己");
  await grant(page, "刘春生", "13800000014");
  await expectToast(page, "授权成功");
  expect(await sent(GRANT)).toEqual(["POST 14/D010001/1/2", "PUT change/14/D010001/1/2"]);

  await button(page, "返回").tap();
  await expect(page.getByText("授权对象")).toHaveCount(0);
  await slide(shown(page, "刘春生"), [-140, 0]);
  await button(page, "取消授权刘春生").tap();
  await expect(shown(page, "是否撤回对用户刘春生的授权")).toBeVisible();
  await button(page, "确认").tap();
  await expectToast(page, "删除成功");
  await expect(shown(page, "刘春生")).toHaveCount(0);
  await expect(shown(page, "徐雨晴")).toBeVisible();
  expect(await control.count("/v1/device/relationship/user/list/*")).toBe(2);
});

test("扫对方的名片来授权", async ({ page, control }) => {
  await openRights(page, "D010002");
  await expect(shown(page, "-- 空 --")).toBeVisible();
  await button(page, "授权给新用户").tap();
  await expect(button(page, "扫一扫")).toBeVisible();
  await button(page, "扫一扫").tap();
  await scan(page, "user");
  await expect(shown(page, "确定授权给 小农户() ?")).toBeVisible();
  await button(page, "是").tap();
  await expect.poll(() => control.count(`${GRANT}**`)).toBe(1);
  await button(page, "返回").tap();
  await expect(shown(page, "小农户")).toBeVisible();
});

test("不是主人，只能看名单", async ({ page }) => {
  await openRights(page, "D011001");
  await slide(shown(page, "小禾"), [-140, 0]);
  await button(page, "取消授权小禾").tap();
  await expect(shown(page, "权限不足")).toBeVisible();
  await expect(shown(page, "权限不足")).toBeHidden();
  await button(page, "授权给新用户").tap();
  await expect(shown(page, "权限不足")).toBeVisible();
});
