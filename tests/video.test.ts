import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  gate,
  openRoute,
  shown,
  signInAtTools,
  slide,
  test,
} from "./support";

test.use({ hasTouch: true });

const video = (page: Page) => page.locator("video:visible");
const timeOf = (page: Page) => video(page).evaluate((element: HTMLVideoElement) => element.currentTime);
const expectOrientation = (page: Page, orientation: string) =>
  expect(page.locator("html")).toHaveAttribute("data-orientation", orientation);
const tiles = (page: Page, role: "button" | "checkbox") => page.getByRole(role).and(page.getByTestId("录像"));

/** Two decoded pictures of the video differ. */
async function expectPictureToMove(page: Page) {
  const picture = () =>
    video(page).evaluate((element: HTMLVideoElement) => {
      const canvas = document.createElement("canvas");
      canvas.getContext("2d")?.drawImage(element, 0, 0, canvas.width, canvas.height);
      return canvas.toDataURL();
    });
  await expect.poll(() => timeOf(page)).toBeGreaterThan(0);
  const first = await picture();
  await expect.poll(async () => (await picture()) !== first).toBe(true);
}

/** For words that pass by themselves within seconds, which a busy machine may take between two looks. */
async function expectInPassing(page: Page, words: string, cause: () => Promise<unknown>) {
  const watch = await page.evaluateHandle((wanted) => {
    const state = { seen: false };
    const look = () => (state.seen ||= document.body.textContent.includes(wanted));
    new MutationObserver(look).observe(document.body, { subtree: true, childList: true, characterData: true });
    return state;
  }, words);
  await cause();
  await expect.poll(() => watch.evaluate(({ seen }) => seen), `"${words}" shows`).toBe(true);
}

async function tapNotice(page: Page, control: ControlClient, alert: string, payload: object) {
  await expect.poll(async () => (await control.push({ user_id: "1", alert, payload })).sent).toBe(1);
  await button(page, alert).tap();
}

function openRoom(page: Page, control: ControlClient, device_id: string) {
  const rtmp_pull_url = `${new URL(page.url()).origin}/live/${device_id}_one?sign=demo`;
  const start_time = Math.floor(Date.now() / 1000) - 300;
  return tapNotice(page, control, "直播开始了", { code: 15, rtmp_pull_url, live_time_duration: 30, start_time });
}

test("录像：播放、弹幕、拖动、横屏、下载和分享", async ({ page, control, baseURL }) => {
  test.slow();
  const videoPath = `${baseURL}/oss/demo/recording-V1.mp4`;
  await signInAtTools(page);
  await tapNotice(page, control, "直播录像已生成", { code: 16, device_id: "D020001" });
  await tiles(page, "button").first().tap();
  await expect(shown(page, "00:00/01:15")).toBeVisible();
  await expect(button(page, "全景模式")).toBeHidden();

  await expectInPassing(page, "来了来了", () => button(page, "开始播放").tap());
  await expectPictureToMove(page);
  await button(page, "暂停").tap();
  await slide(page.getByRole("slider"), [70, 0]);
  await expect.poll(() => timeOf(page)).toBeGreaterThan(20);

  const download = page.waitForEvent("download");
  await expectInPassing(page, "下载成功!", () => button(page, "下载").tap());
  expect((await download).suggestedFilename()).toBe("recording-V1.mp4");

  await page.setViewportSize({ width: 844, height: 390 });
  await expect(button(page, "下载")).toBeHidden();
  await expect.poll(async () => (await video(page).boundingBox())?.width).toBe(844);
  // The bar's own button may be gone already: its two seconds have run since the drag.
  await button(page, "开始播放").tap();
  await expect(page.getByRole("slider")).toBeHidden();
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(page.getByRole("slider")).toBeVisible();

  await button(page, "分享").tap();
  await button(page, "分享到朋友圈").tap();
  const webpageUrl = `${baseURL}/farmShare/#/shareVideo?src=${videoPath}`;
  const thumbImageUrl = `${videoPath}?x-oss-process=video/snapshot,t_1000,m_fast,w_100,h_100`;
  await expect.poll(control.outbox).toMatchObject([{ body: { webpageUrl, thumbImageUrl, scene: 1 } }]);
});

test("删除录像后，下一页不漏录像", async ({ page, control }) => {
  const list = "/v1/data/live/video/list/D020001";
  await signInAtTools(page);
  await openRoute(page, "LiveRecord", { device_id: "D020001" });
  await button(page, "管理").tap();
  await tiles(page, "checkbox").nth(2).tap();
  await button(page, "完成").tap();
  await button(page, "管理").tap();
  await tiles(page, "checkbox").nth(0).tap();
  await tiles(page, "checkbox").nth(1).tap();
  await button(page, "删除").tap();
  await button(page, "确认").tap();
  await expectToast(page, "删除成功!");
  expect(await control.requests({ method: "DELETE" })).toMatchObject([{ body: ["V1", "V2"] }]);

  await expect(button(page, "管理")).toBeVisible();
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(page.locator('img[src*="recording-V31.mp4"]')).toBeAttached({ timeout: 500 });
  }).toPass();
  expect((await control.queries(list)).slice(0, 2)).toMatchObject([{ page_no: "0" }, { page_no: "0" }]);
});

test("直播间：画面在动，观众来去，弹幕互通，离开后转回竖屏", async ({ page, control }) => {
  test.slow();
  const roomId = "D020001";
  const frames = async (type: string) => (await control.requests({ path: `/socket/${type}` })).map(({ body }) => body);
  await control.setState({ reaction_ms: 0 });
  await signInAtTools(page);
  await openRoom(page, control, roomId);
  await expectPictureToMove(page);
  await expect(shown(page, "9人正在观看")).toBeVisible();
  await expect(shown(page, /结束倒计时 2\d:\d\d/)).toBeVisible();
  expect((await frames("S10003")).at(-1)).toEqual({ userId: "1", token: "socket-1" });

  await expectInPassing(page, "用户 云朵 加入了直播间", () =>
    control.frame("8", { type: "S10004", message: { roomId } }),
  );
  await control.frame("8", { type: "S10008", message: { roomId, content: "长得真好" } });
  await expect(shown(page, "长得真好")).toBeAttached();
  await field(page, "输入弹幕评论").fill("欢迎");
  await button(page, "发送").tap();
  await button(page, "展开聊天记录").tap();
  await expect(page.getByRole("log", { name: "聊天记录" })).toContainText("云朵: 长得真好小禾: 欢迎");
  const [sent] = (await frames("S10008")) as { videoTime: number }[];
  expect(sent?.videoTime).toBeGreaterThanOrEqual(300);

  await button(page, "切换摄像头").tap();
  await expect.poll(() => control.queries("/live/D020001_two.flv")).toEqual([{ sign: "demo" }]);
  await expectPictureToMove(page);

  await button(page, "观看列表").tap();
  await expect(shown(page, "共10位")).toBeVisible();
  await expectOrientation(page, "portrait");
  await button(page, "返回").tap();
  await control.frame("8", { type: "S10005", message: { roomId } });
  await expect(shown(page, "9人正在观看")).toBeVisible();
  await expectOrientation(page, "landscape");

  await control.push({ user_id: "1", payload: { code: 17, device_id: roomId } });
  await expect(shown(page, "直播结束")).toBeVisible();
  await button(page, "退出直播间").tap();
  await expect.poll(() => frames("S10005")).toEqual([{ userId: "1", roomId }]);
  await expect.poll(control.sockets).toMatchObject([{ room: null }]);
  await expectOrientation(page, "portrait");
});

test("另一台设备的直播间叠在上面；连接断了，弹幕发不出就说一声，接上后回到房间", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoom(page, control, "D020001");
  await expect(shown(page, "9人正在观看")).toBeVisible();
  await expectInPassing(page, "房间不存在", () => openRoom(page, control, "D020002"));
  await expect(shown(page, "9人正在观看")).toBeHidden();
  await button(page, "退出直播间").tap();
  await expect.poll(() => control.count("/socket/S10005")).toBe(1);
  await expect(shown(page, "9人正在观看")).toBeVisible();
  await expectOrientation(page, "landscape");

  await control.setState({ sockets: "refuse" });
  await control.closeSockets();
  await expect.poll(control.sockets).toEqual([]);
  await field(page, "输入弹幕评论").fill("还在吗");
  await expectInPassing(page, "弹幕发送失败", () => button(page, "发送").tap());
  await expect(field(page, "输入弹幕评论")).toHaveValue("还在吗");
  await control.setState({ sockets: "open" });
  await expect.poll(async () => (await control.sockets()).map(({ room }) => room)).toContain("D020001");

  await page.getByRole("switch", { name: "弹幕" }).tap();
  await expect(button(page, "发送")).toBeDisabled();
});

test("录像断了线，再按一下就从断的地方接着放", async ({ page, baseURL }) => {
  const film = await readFile("demo/media/clip.mp4");
  const cut = 50_000;
  let lineIsDown = true;
  await page.route("**/cut.mp4", (route) => {
    const start = Number(route.request().headers().range?.match(/\d+/));
    if (start >= cut && lineIsDown) return route.fulfill({ status: 502 });
    const end = lineIsDown ? cut : film.length;
    const headers = { "content-range": `bytes ${start}-${end - 1}/${film.length}` };
    return route.fulfill({ status: 206, contentType: "video/mp4", headers, body: film.subarray(start, end) });
  });
  await signInAtTools(page);
  await openRoute(page, "VideoPage", { data: { videoPath: `${baseURL}/cut.mp4` } });
  await button(page, "开始播放").tap();
  await expect.poll(() => timeOf(page)).toBeGreaterThan(0);
  await slide(page.getByRole("slider"), [190, 0]);
  const play = button(page, "开始播放");
  await expect(play).toBeVisible();
  const place = await timeOf(page);
  expect(place).toBeGreaterThan(50);

  lineIsDown = false;
  await play.tap();
  await expect.poll(() => timeOf(page)).toBeGreaterThan(place);
});

test("服务器收了线，直播自己重新接上", async ({ page, control, baseURL }) => {
  const stream = "/live/D020001_one.flv";
  const seconds = (await readFile("demo/media/clip.flv")).subarray(0, 8000);
  await page.route(`**${stream}`, (route) => route.fulfill({ body: seconds }), { times: 1 });
  await signInAtTools(page);
  await openRoute(page, "LiveRoom", { roomInfo: { device_id: "D020001", camera1: baseURL + stream } });
  await expect.poll(() => control.count(stream)).toBe(1);
  await expectPictureToMove(page);
});

test("直播断了又接不上，不是一片黑，按一下就再连", async ({ page, control, baseURL }) => {
  const stream = "/live/D020001_one.flv";
  const seconds = (await readFile("demo/media/clip.flv")).subarray(0, 8000);
  await page.route(`**${stream}`, (route) => route.abort());
  await page.route(`**${stream}`, (route) => route.fulfill({ body: seconds }), { times: 1 });
  await page.clock.install();
  await signInAtTools(page);
  await openRoute(page, "LiveRoom", { roomInfo: { device_id: "D020001", camera1: baseURL + stream } });
  await expect(button(page, "继续播放")).toBeVisible();
  await page.clock.runFor(60_000);
  await expect(button(page, "继续播放")).toBeVisible();

  await page.unrouteAll();
  await button(page, "继续播放").tap();
  await expectPictureToMove(page);
  await expect(button(page, "继续播放")).toBeHidden();
  expect(await control.count(stream)).toBe(1);
});

test("直播结束了就不再连，留着最后的画面；重新开播时头一次没连上，照样再连", async ({ page, control, baseURL }) => {
  const stream = "/live/D020001_one.flv";
  const seconds = (await readFile("demo/media/clip.flv")).subarray(0, 8000);
  const asked: string[] = [];
  const { opened, open } = gate();
  await page.route(`**${stream}`, async (route) => {
    asked.push(route.request().url());
    await opened;
    await route.fulfill({ body: seconds });
  });
  await page.clock.install();
  await signInAtTools(page);
  await openRoute(page, "LiveRoom", { roomInfo: { device_id: "D020001", camera1: baseURL + stream } });
  await expect.poll(() => asked).toHaveLength(1);
  await control.push({ user_id: "1", payload: { code: 17, device_id: "D020001" } });
  await expect(shown(page, "直播结束")).toBeVisible();
  open();
  await expect.poll(() => video(page).evaluate((element: HTMLVideoElement) => element.ended)).toBe(true);
  await page.clock.runFor(40_000);
  expect(asked).toHaveLength(1);
  expect(await timeOf(page)).toBeGreaterThan(0);

  await page.route(`**${stream}`, (route) => route.abort(), { times: 1 });
  const failed = page.waitForEvent("requestfailed");
  await control.push({ user_id: "1", payload: { code: 15, rtmp_pull_url: baseURL + stream, start_time: 1 } });
  await failed;
  await page.clock.runFor(5000);
  await expect.poll(() => asked).toHaveLength(2);
});

test("直播播放器的脚本到要播放时才取，不随直播间的页面一起来", async ({ page, baseURL }) => {
  const fetched: string[] = [];
  page.on("request", (request) => request.url().includes("mpegts") && fetched.push(request.url()));
  await signInAtTools(page);
  await openRoute(page, "LiveRoom", { roomInfo: { device_id: "D020001", camera2: `${baseURL}/live/D020001_two` } });
  await expect(shown(page, "9人正在观看")).toBeVisible();
  expect(fetched).toEqual([]);

  await button(page, "切换摄像头").tap();
  await expect.poll(() => fetched).toHaveLength(1);
});
