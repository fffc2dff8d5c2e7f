import type { Locator, Page } from "@playwright/test";
import {
  button,
  expect,
  expectToast,
  hold,
  holdBack,
  openDevice,
  openDeviceTab,
  openRoute,
  scrollTo,
  tab,
  test,
} from "./support";

const REFUSED = { code: 500, msg: "服务器忙" };
const HISTORY = "/v1/data/collection/v2/history";

test.use({ hasTouch: true });

const now = new Date();
const lastMonth = new Date(now.getFullYear(), now.getMonth() - 1, 1);
const [year, month] = [lastMonth.getFullYear(), lastMonth.getMonth() + 1];
/** A day of last month, as rows write it. */
const written = (day: number) => [year, month, day].map((part) => String(part).padStart(2, "0")).join("/");
const photos = (page: Page) => page.getByRole("button", { name: /^照片 / });

async function openHistory(page: Page, id: string) {
  await openDevice(page, id);
  await button(page, "历史数据").first().click();
}

async function chooseDay(page: Page, day: number) {
  const name = new RegExp(`^${year}年${month}月 星期 . ${day}日$`);
  if (!(await button(page, name).isVisible())) await button(page, "上个月").click();
  await button(page, name).click();
  await expect(page.getByRole("button", { name, pressed: true })).toBeVisible();
}

const longPress = (photo: Locator) => hold(photo, () => button(photo.page(), "下载").click({ trial: true }));

test("一天的记录翻到底；换了日子，迟到的回答不会混进来", async ({ page, control }) => {
  await openHistory(page, "D010001");
  await chooseDay(page, 4);
  const lateAnswer = await holdBack(page, /history\?.*%2F6%2000/);
  await chooseDay(page, 6);
  await expect(page.getByText(written(4))).toHaveCount(0);
  await chooseDay(page, 5);
  await expect(page.getByText(`${written(5)} 23:50`)).toBeVisible();
  await lateAnswer();
  await expect(page.getByText(written(6))).toHaveCount(0);

  await scrollTo(page.getByText("全部加载完毕"), 3000);
  await expect(page.getByText(`${written(5)} 00:00`)).toBeVisible();
  const span = { start_time: `${year}/${month}/5 00:00:00`, end_time: `${year}/${month}/5 23:59:59` };
  const asked = (await control.queries(HISTORY)).filter(({ start_time }) => start_time === span.start_time);
  const first = { device_type: "1", device_id: "D010001", page_size: "20", ...span };
  // On the fifth, turning to last month has asked for the first page already.
  expect(asked.slice(-8)).toEqual([..."01234567"].map((page_no) => ({ ...first, page_no })));

  await tab(page, "全天时景").click();
  await tab(page, "历史数据").click();
  await expect(page.getByText("全部加载完毕")).toBeInViewport();
});

test("传感器的记录：没有时间写 --，空值写无，照片地址和空键不算数值", async ({ page, control }) => {
  const data_list = [{ "-1": 7, 1: 23.5, 2: "", 12: "https://example.com/a.mp4", 14: 0 }];
  await control.answer({ path: `${HISTORY}/dynamic`, merge: { data: { data_list, total_page: 1 } } });
  await openHistory(page, "D050001");

  await expect(tab(page, "历史数据")).toBeVisible();
  await expect(tab(page, "全天时景")).toHaveCount(0);
  const row = page.getByText("--", { exact: true }).filter({ visible: true }).locator("../..");
  await expect(row).toHaveText(/^--\S*温度：23\.5℃\S*湿度：无[^：]*：关$/);
  expect(await control.queries(`${HISTORY}/dynamic`)).toMatchObject([
    { device_type: "5", node_id: "D050001", sensor_version: expect.stringMatching(/^S\d+$/) },
  ]);
});

test("没有说是哪台设备时什么都不请求", async ({ page, control }) => {
  await openDeviceTab(page);
  await openRoute(page, "History");
  await expect(page.getByText("暂无数据")).toBeVisible();
  expect(await control.queries(`${HISTORY}/**`)).toEqual([]);
});

test("照片点开看原图，长按只能下载", async ({ page }) => {
  await openHistory(page, "D100001");
  await expect(photos(page).first().locator("img")).toHaveAttribute(
    "src",
    /\.jpg\?x-oss-process=image\/resize,w_1170$/,
  );
  await photos(page).first().tap();
  const viewer = page.getByRole("dialog", { name: "查看图片" });
  await expect(viewer.getByRole("img", { name: "图片1" })).toHaveAttribute("src", /photo-D100001-\d+\.jpg$/);
  await button(page, "关闭").tap();

  await longPress(photos(page).first());
  await expect(button(page, "分享给朋友")).toHaveCount(0);
  const download = page.waitForEvent("download");
  await button(page, "下载").tap();
  expect((await download).suggestedFilename()).toMatch(/^photo-D100001-\d+\.jpg$/);
  await expectToast(page, "下载成功!");
  await expect(viewer).toHaveCount(0);
});

test("全景照片在全景视图里打开，可以分享到微信；拿不到分享id就不分享", async ({ page, control }) => {
  const shares = async () => (await control.outbox()).filter(({ kind }) => kind === "wechat_share");
  await openHistory(page, "D020001");
  await chooseDay(page, 5);
  const photo = button(page, `照片 ${written(5)} 23:00`);
  const moment = new Date(year, month - 1, 5, 23).getTime() / 1000;
  await scrollTo(photo, 200);
  await photo.tap();
  await expect(page.getByRole("heading", { name: "全景视图" })).toBeVisible();
  await page.keyboard.press("Escape");

  await control.answer({ path: "/v1/data/share/D020001/2", body: REFUSED });
  await longPress(photo);
  await button(page, "分享给朋友").tap();
  await expectToast(page, REFUSED.msg);

  await longPress(photo);
  await button(page, "分享到朋友圈").tap();
  await expect.poll(shares).toMatchObject([
    {
      body: {
        title: "全景监测仪1·全景监测仪",
        scene: 1,
        thumbImageUrl: expect.stringContaining(`${moment}.jpg?x-oss-process=image/resize,m_fixed,h_100,w_100`),
        webpageUrl: expect.stringContaining(`/traceV3/#/share720?id=D020001-share-${moment}`),
      },
    },
  ]);
});
