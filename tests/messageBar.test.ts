import type { Page } from "@playwright/test";
import { button, expect, expectToast, holdBack, middleOf, pull, shownRoute, signIn, tab, test } from "./support";

const CAROUSEL = "/v1/common/msg/carousel/list";
const READINGS = "/v1/common/government/file/visit/record";

const bar = (page: Page) => button(page, "首页消息");
const answerWith = (...data: object[]) => ({ path: CAROUSEL, body: { code: 200, data } });
const policy = (title: string, href: string) => ({
  id: "N1",
  title: "政策",
  message_type: 14,
  extra: JSON.stringify({ id: "Q2", title, href }),
});

test("消息轮流出现，点开的是正显示的那一条；空的回答不撤下消息，一小时后回来再问", async ({ page, control }) => {
  await page.clock.install();
  await control.answer(
    answerWith(
      { id: "1", title: "通知", message: "明天停水", message_type: 0 },
      { id: "2", title: "预警", message: "湿度太高", message_type: 7 },
    ),
  );
  await signIn(page);
  await expect(bar(page)).toBeVisible();
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 60_000));
  await expect(async () => {
    await page.clock.runFor(5000);
    await expect(bar(page)).toHaveAccessibleName("预警: 湿度太高 2", { timeout: 500 });
  }).toPass();
  await bar(page).click();
  await page.clock.resume();
  await expect
    .poll(() => shownRoute(page))
    .toMatchObject({ name: "MessageList", params: { type: 7, title: "地块预警" } });
  await button(page, "返回").click();
  await tab(page, "工具").click();
  await expect(page.getByText("常用工具")).toBeVisible();
  expect(await control.count(CAROUSEL)).toBe(1);

  await control.answer(answerWith());
  await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 3_600_000));
  await tab(page, "首页").click();
  await expect.poll(() => control.count(CAROUSEL)).toBe(2);
  await expect(bar(page)).toHaveAccessibleName(/ 2$/);
});

test("消息条出来时页面不动；政策只在地址是网页时才打开并计数；下拉换上新的消息", async ({ page, control, baseURL }) => {
  await control.answer(answerWith(policy("可疑的政策", "javascript:alert(1)")));
  const sendScript = await holdBack(page, /MessageBar-.*\.js$/);
  await signIn(page);
  await expect(page.getByText("今日任务")).toBeVisible();
  const place = await middleOf(page.getByText("今日任务"));
  await sendScript();
  await expect(bar(page)).toBeVisible();
  expect(await middleOf(page.getByText("今日任务"))).toEqual(place);

  await bar(page).click();
  await expectToast(page, "这条政策暂时无法打开");

  const href = `${baseURL}/policy/Q2.html`;
  await control.answer(answerWith(policy("农机补贴", href)));
  await pull(page);
  await expect(bar(page)).toHaveAccessibleName("政策: 农机补贴 1");
  await bar(page).click();
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "WebView", params: { title: "政策", href } });
  await expect.poll(() => control.queries(READINGS)).toEqual([{ information_id: "Q2", visitor_id: "1" }]);
});
