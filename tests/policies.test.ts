import type { Page } from "@playwright/test";
import {
  box,
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  openRoute,
  scrollTo,
  signInAtTools,
  test,
  turnWheel,
} from "./support";

const LIST = "/v1/common/government/file/list";
const REGIONS = "/v1/common/government/file/region/list";
const SUBSCRIPTION = "/v1/common/government/file/province/subscribe";
const VISITS = "/v1/common/government/file/visit/record";
const REFUSAL = { code: 500, msg: "服务器开小差了" };
const FIRST_PAGE = { page_no: "0", page_size: "50", time_order_cond: "desc", province_code: "", keyword: "" };

const cards = (page: Page) => page.getByRole("button").filter({ hasText: "阅读" });
const saved = (control: ControlClient) =>
  expect.poll(async () => (await control.queries(SUBSCRIPTION, "POST")).map((query) => query.province_code));

async function open(page: Page, route: string, params?: object) {
  await signInAtTools(page);
  await openRoute(page, route, params);
}

test("政策一页页翻到底，失败的那页重来，到底了不再问", async ({ page, control }) => {
  await control.answer({ path: LIST, query: { page_no: "1" }, body: REFUSAL });
  await open(page, "PolicyNews");
  await expect(cards(page).first()).toBeVisible();
  await expect(page.getByText("- 加载完毕 -")).toBeHidden();

  await scrollTo(page.getByText("加载失败，点击重试"), 4000);
  await page.mouse.wheel(0, -4000);
  await expect(page.getByText("加载失败，点击重试")).not.toBeInViewport();
  await scrollTo(page.getByText("- 加载完毕 -"), 4000);
  expect(await control.queries(LIST, "GET")).toEqual(
    ["0", "1", "1", "2"].map((page_no) => ({ ...FIRST_PAGE, page_no })),
  );
});

test("地区、顺序、关键字每换一次都从第一页查起", async ({ page, control }) => {
  const lastQuery = expect.poll(async () => (await control.queries(LIST, "GET")).at(-1));
  await open(page, "PolicyNews");
  await turnWheel(button(page, "全部地区"), 1);
  await lastQuery.toEqual({ ...FIRST_PAGE, province_code: "11" });
  await expect(cards(page).nth(1)).toContainText("北京市");

  await turnWheel(button(page, "北京市"), -1);
  await expect(button(page, "全部区域")).toBeVisible();
  await lastQuery.toEqual(FIRST_PAGE);

  await control.clearRequests();
  await turnWheel(button(page, "时间降序"));
  await lastQuery.toEqual(FIRST_PAGE);
  await turnWheel(button(page, "时间降序"), 1);
  await expect(button(page, "时间升序")).toBeVisible();

  await field(page, "输入标题或发布者搜索").fill("补贴&a=#1");
  await page.keyboard.press("Enter");
  await lastQuery.toEqual({ ...FIRST_PAGE, time_order_cond: "asc", keyword: "补贴&a=#1" });
  await expect(page.getByText("- 加载完毕 -")).toBeVisible();
  await expect(cards(page)).toHaveCount(0);
});

test("地区没加载出来，政策照看，点地区时再加载", async ({ page, control }) => {
  await control.answer({ path: REGIONS, body: REFUSAL });
  await open(page, "PolicyNews");
  await expectToast(page, REFUSAL.msg);
  await expect(cards(page).first()).toBeVisible();
  await turnWheel(button(page, "全部地区"), 1);
  await expect(button(page, "北京市")).toBeVisible();
});

test("从列表或推送打开政策，都算读过一次", async ({ page, control, demo }) => {
  const address = page.getByTitle("政策").last().contentFrame().locator("#received");
  await open(page, "PolicyNews");
  await cards(page).first().click();
  await expect(address).toHaveText("/policy/Q1.html");
  await button(page, "返回").click();

  await expect.poll(() => control.sockets()).toMatchObject([{ user_id: "1" }]);
  const payload = { code: 54, id: "Q7", href: `${demo.origin}/policy/Q7.html` };
  await control.push({ user_id: "1", alert: "有一条新政策", payload });
  await button(page, "有一条新政策").click();
  await expect(address).toHaveText("/policy/Q7.html");
  await expect
    .poll(() => control.queries(VISITS, "POST"))
    .toEqual(["Q1", "Q7"].map((information_id) => ({ information_id, visitor_id: "1" })));
});

test("连按两下，浏览器里也只打开一页政策", async ({ page, context, control }) => {
  const data = [{ id: "Q8", title: "秸秆还田补贴", href: "http://policies.example/Q8.html" }];
  await control.answer({ path: LIST, body: { code: 200, data } });
  await open(page, "PolicyNews");
  await cards(page).dblclick();
  await expect.poll(() => context.pages().length).toBe(2);
  expect(await control.count(VISITS)).toBe(1);
});

test("政策网页读不到登录信息，哪怕它就放在应用自己的网址下", async ({ page, demo }) => {
  const script = 'try { said.textContent = "读到" + localStorage.length } catch { said.textContent = "读不到" }';
  const body = `<meta charset="utf-8"><p id="said"></p><script>${script}</script>`;
  await page.route("**/policy/Q1.html", (route) => route.fulfill({ contentType: "text/html", body }));
  await open(page, "WebView", { title: "政策", href: `${demo.origin}/policy/Q1.html` });
  await expect(page.getByTitle("政策").contentFrame().locator("#said")).toHaveText("读不到");
});

test("不是 http 或 https 的地址不打开", async ({ page }) => {
  await signInAtTools(page);
  for (const href of ["javascript:alert(1)", "file:///etc/passwd", "data:text/html,你好"]) {
    await openRoute(page, "WebView", { title: href, href });
    await expect(page.getByRole("heading", { name: href })).toBeVisible();
    await expect(page.getByText("无法打开此网页").last()).toBeVisible();
    await expect(page.locator("iframe")).toHaveCount(0);
  }
});

test("订阅按勾选的先后保存，列表里已没有的地区也不丢", async ({ page, control }) => {
  await control.answer({ path: SUBSCRIPTION, body: { code: 200, data: ["11", "99", null, {}, 12] } });
  await open(page, "PolicyNews");
  await button(page, "订阅").click();
  await box(page, "河北省").check();
  await box(page, "北京市").uncheck();
  await box(page, "北京市").check();
  await button(page, "保存订阅").click();
  await expectToast(page, "订阅成功");
  await saved(control).toEqual(["99-12-13-11"]);
});

test("原有订阅没加载出来时，保存只是再加载，不会把它清掉", async ({ page, control }) => {
  await control.answer({ path: SUBSCRIPTION, method: "GET", body: REFUSAL, times: 2 });
  await open(page, "PolicySubscribeSetting");
  await box(page, "河北省").check();
  await button(page, "保存订阅").click();
  await expect.poll(() => control.queries(SUBSCRIPTION, "GET")).toHaveLength(2);
  await expect(page.getByText("原有订阅没能加载")).toBeVisible();

  await button(page, "保存订阅").click();
  await expect(page.getByText("已加载原有订阅，请确认后再保存")).toBeVisible();
  await saved(control).toEqual([]);

  await button(page, "保存订阅").click();
  await saved(control).toEqual(["11-12-13"]);

  for (const name of ["北京市", "天津市", "河北省"]) await box(page, name).uncheck();
  await button(page, "保存订阅").click();
  await saved(control).toEqual(["11-12-13", ""]);
});
