import type { Page } from "@playwright/test";
import { button, expect, fingersOn, openRoute, signInAtTools, test } from "./support";

test.use({ hasTouch: true });
test.beforeEach(({ page }) => signInAtTools(page));

const viewer = (page: Page) => page.getByRole("dialog", { name: "查看图片" });
const picture = (page: Page, number: number) => viewer(page).getByRole("img", { name: `图片${number}` });
const stored = (page: Page, name: string) => new URL(`/oss/demo/${name}`, page.url()).href;
const across = (...places: number[]) => places.map((x) => ({ x, y: 0 }));

async function expectLoaded(page: Page, number: number) {
  await expect(picture(page, number)).toBeVisible();
  await expect(viewer(page).getByRole("progressbar")).toHaveCount(0);
}

test("从指定的一张看起，滑动或按方向键翻页，点一下关闭", async ({ page }) => {
  const img = ["a.jpg", "b.jpg", "c.jpg"].map((name) => stored(page, name));
  await openRoute(page, "ImageViewerModal", { img, initIndex: 2 });
  await expect(viewer(page)).toContainText("3 / 3");

  await (await fingersOn(viewer(page))).move(across(-120), across(120));
  await expect(viewer(page)).toContainText("2 / 3");
  await page.keyboard.press("ArrowLeft");
  await expect(viewer(page)).toContainText("1 / 3");

  await viewer(page).tap();
  await expect(viewer(page)).toBeHidden();
});

test("两指、双击和鼠标滚轮都能缩放，放大后拖动不会翻页", async ({ page }) => {
  await openRoute(page, "ImageViewerModal", { img: [stored(page, "a.jpg"), stored(page, "b.jpg")] });
  await expectLoaded(page, 1);
  const scale = async () => Number((((await picture(page, 1).boundingBox())?.width ?? 0) / 390).toFixed(1));
  const fingers = await fingersOn(viewer(page));

  await fingers.move(across(-40, 40), across(-120, 120));
  await expect.poll(scale).toBeGreaterThan(2);
  await fingers.move(across(120), across(-120));
  await expect(viewer(page)).toContainText("1 / 2");

  await viewer(page).hover();
  await page.mouse.wheel(0, 900);
  await expect.poll(scale).toBe(1);
  await viewer(page).dblclick();
  await expect.poll(scale).toBe(2.5);

  await page.keyboard.press("Escape");
  await expect(viewer(page)).toBeHidden();
});

test("图片打不开时直说，重试后能看到；没有图片也不空转", async ({ page, control }) => {
  await control.answer({ path: "/oss/demo/a.jpg", status: 500, times: null });
  await openRoute(page, "ImageViewerModal", { img: stored(page, "a.jpg") });
  await expect(viewer(page)).toContainText("加载失败");
  await control.clearAnswers();
  await button(page, "重试").tap();
  await expectLoaded(page, 1);
  await button(page, "关闭").click();

  await openRoute(page, "ImageViewerModal", { img: null });
  await expect(viewer(page)).toContainText("暂无图片");
});

test("全景页面只把网址当作文字收下，别的地址一概不收", async ({ page }) => {
  const received = page.frameLocator("iframe").locator("#received");
  const sly = `${stored(page, "panorama.jpg")}#");document.body.remove();//`;
  await openRoute(page, "PanoramaViewerModal", { photo_url: sly });
  await expect(received).toHaveText(sly);
  await button(page, "返回").click();

  await openRoute(page, "PanoramaViewerModal", { photo_url: "javascript:alert(1)" });
  await expect.poll(() => received.textContent()).toMatch(/^\s+$/);
});

test("全景视频的播放页没打开可以重试，视频地址改走 https", async ({ page, control }) => {
  await page.route("https://films.example/**", (route) => route.abort());
  await control.answer({ path: "/oss/rx1_web_player/panovideo.html", status: 502, body: "Bad Gateway" });
  await openRoute(page, "PanoramaVideoPage", { src: "http://films.example/a.mp4" });
  await button(page, "重试").click();
  await expect(page.frameLocator("iframe").locator("#received")).toHaveText("https://films.example/a.mp4");
});
