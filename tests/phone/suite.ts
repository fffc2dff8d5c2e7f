// One app on one phone, from the first start on: each test goes on where the one before it has ended.
import { execFile } from "node:child_process";
import { devNull } from "node:os";
import { promisify } from "node:util";
import sharp from "sharp";
import { afterAll, afterEach, beforeAll, expect, test } from "vitest";
import { PASSWORD, phoneOf } from "../../demo/world/users";
import { controlOf, unservedRequests } from "../support/control";
import { startTestDemo } from "../support/testWorld";
import type { System } from "./modules";
import { type Phone, scriptFile, startPhone } from "./phone";

const PATIENT = { timeout: 15_000 };

const HOST_FOLDERS: Partial<Record<string, string>> = { linux: "linux64-bin", darwin: "osx-bin", win32: "win64-bin" };
const HERMES_COMPILER = `node_modules/hermes-compiler/hermesc/${HOST_FOLDERS[process.platform]}/hermesc`;

export async function describePhone(system: System) {
  const demo = await startTestDemo();
  const control = controlOf(demo.origin);
  let phone: Phone;

  const shownRoute = () => phone.navigation().getCurrentRoute().name;
  const callsOf = (name: RegExp) => phone.calls.filter(([called]) => name.test(called)).map(([, value]) => value);

  async function open(name: string, params?: object) {
    phone.navigation().dispatch({ type: "PUSH", payload: { name, params } });
    await phone.settle();
  }

  function leaveAndReturn() {
    phone.silence();
    for (const app_state of ["background", "active"]) phone.emit("appStateDidChange", { app_state });
  }

  beforeAll(() => {
    phone = startPhone(system, demo.origin);
  });
  afterEach(async () => {
    const faults = [...phone.faults, ...(await unservedRequests(control))];
    phone.faults.clear();
    await control.clearRequests();
    expect(faults).toEqual([]);
  });
  afterAll(() => {
    phone.stop();
    return demo.stop();
  });

  test("the first start ends the splash screen and leads through the guide", async () => {
    await phone.press("第3页");
    await phone.press("立即体验");
    await phone.find("登录");
    expect(callsOf(/SplashScreen.hide/)).toHaveLength(1);
    expect(phone.has("KeyboardControllerView"), "the keyboard's provider").toBe(true);
  });

  test("a sign-in by password leads through the tips, and the socket connects", async () => {
    await phone.type("账号", phoneOf(1));
    await phone.type("密码", PASSWORD);
    await phone.press("登录");
    const grants = async () => (await control.requests({ path: "/v1/auth/oauth/token" })).map(({ body }) => body);
    await expect.poll(grants, PATIENT).toMatchObject([{ jpush_id: "phone-1" }]);
    await phone.find("在首页查看农场的近况");
    const tipsSeen = () => phone.names().includes("青禾示范农场") && shownRoute() === "TabHome";
    while (!tipsSeen()) await phone.press("知道了");
    await expect.poll(control.sockets, PATIENT).toMatchObject([{ user_id: "1" }]);
  });

  test("a picture from the album becomes the user's, and doesn't tell where it was taken", async () => {
    await open("UserInfo");
    await phone.press("头像");
    await phone.press("相册");
    const saved = async () => (await control.requests({ path: "/v1/user/**" })).map(({ body }) => body);
    await expect.poll(saved, PATIENT).toContainEqual({ user_id: "1", header: expect.stringContaining("/oss/") });
    const { header } = (await saved()).at(-1) as { header: string };
    const picture = await fetch(demo.origin + new URL(header).pathname);
    expect(await sharp(await picture.arrayBuffer()).metadata()).not.toHaveProperty("exif");
    await phone.press("返回");
  });

  test("a recording is saved among the user's photos, and nowhere else", async () => {
    await open("VideoPage", { data: { videoPath: `${demo.origin}/oss/demo/day.mp4` } });
    await phone.press("下载");
    await expect.poll(() => [...phone.disk.keys()].filter((path) => path.endsWith(".mp4"))).toEqual(["album day.mp4"]);
    await phone.press("返回");
  });

  test("a share reaches WeChat's kit", async () => {
    await open("AnnualReport");
    await phone.press("分享");
    await phone.press("分享给朋友");
    await expect.poll(() => callsOf(/Wechat.shareWebpage/), PATIENT).toMatchObject([{ scene: 0 }]);
    await phone.press("返回");
  });

  test("a scanned gateway is bound and put on Wi-Fi", async () => {
    await open("QRCodeScanner");
    await phone.press("从相册选择");
    expect(phone.has("ViewManagerAdapter_ExpoCamera"), "the camera").toBe(true);
    await phone.find("网关基本信息");
    await phone.press("确认");
    await phone.find("KOLMIRA-Demo");
    await phone.type("Wi-Fi密码", " tomato42 ");
    await phone.press("确认");
    await expect.poll(shownRoute, PATIENT).toBe("QRCodeScanner");

    const sent = phone.calls.filter(([name]) => name === "UdpSockets.send");
    expect(sent[0]).toEqual(["UdpSockets.send", 1, btoa("1".repeat(515)), 7001, "255.255.255.255", expect.anything()]);
    expect(callsOf(/UdpSockets.close/).sort()).toEqual([0, 1]);
    await phone.press("返回");
  });

  test("each of some quick taps on a map sets a corner, but none that comes before the map", async () => {
    phone.navigation().dispatch({ type: "PUSH", payload: { name: "AreaMeasure" } });
    await expect.poll(() => phone.has("MLRNMapView"), { ...PATIENT, interval: 10 }).toBe(true);
    await phone.tapQuickly("MLRNMapView", 1);
    await phone.press("确认");
    await phone.tapQuickly("MLRNMapView", 3);
    await phone.press("测算");
    await phone.find("计算结果");
    await phone.press("关闭");
    await phone.press("返回");
  });

  test("a live stream that has failed, or gone on while the user was away, is connected again", async () => {
    const connections = () => control.count("/live/one.m3u8");
    await control.answer({ path: "/live/one.m3u8", status: 502 });
    await open("LiveRoom", { roomInfo: { device_id: "D020001", camera1: `${demo.origin}/live/one` } });
    await expect.poll(connections, PATIENT).toBe(2);
    leaveAndReturn();
    await expect.poll(connections, PATIENT).toBe(3);
    // A tablet need not turn with the room.
    await phone.press("切换摄像头");
    await phone.press("退出直播间");
  });

  // An iPhone starts its players again by itself.
  test.runIf(system === "android")("what a call has stopped goes on by one press, and not before", async () => {
    const connections = () => control.count("/live/two.m3u8");
    await open("LiveRoom", { roomInfo: { device_id: "D020001", camera1: `${demo.origin}/live/two` } });
    phone.silence();
    await phone.find("继续播放");
    leaveAndReturn();
    await control.closeSockets();
    await expect.poll(control.sockets, PATIENT).toHaveLength(2);
    expect(await connections()).toBe(1);
    await phone.press("继续播放");
    expect([await connections(), phone.names().includes("继续播放")]).toEqual([2, false]);
    await phone.press("退出直播间");

    await open("VideoPage", { data: { videoPath: `${demo.origin}/oss/demo/day.mp4` } });
    await phone.press("开始播放");
    phone.silence();
    await phone.press("开始播放");
    expect(phone.names()).toContain("暂停");
    await phone.press("返回");
  });

  test.runIf(system === "android")("a live stream that still loads when the user leaves stays silent", async () => {
    await control.answer({ path: "/live/three.m3u8", delay_ms: 2000 });
    const roomInfo = { device_id: "D020001", camera1: `${demo.origin}/live/three` };
    phone.navigation().dispatch({ type: "PUSH", payload: { name: "LiveRoom", params: { roomInfo } } });
    await expect.poll(() => control.count("/live/three.m3u8"), PATIENT).toBe(1);
    phone.emit("appStateDidChange", { app_state: "background" });
    await phone.settle();
    expect(phone.sounds()).toBe(false);
    phone.emit("appStateDidChange", { app_state: "active" });
    await expect.poll(phone.sounds, PATIENT).toBe(true);
    await phone.press("退出直播间");
  });

  test("a recording that the line has cut off goes on by one press", async () => {
    await control.answer({ path: "/oss/demo/day.mp4", status: 502 });
    await open("VideoPage", { data: { videoPath: `${demo.origin}/oss/demo/day.mp4` } });
    await phone.press("开始播放");
    await phone.find("00:00/01:15");
    await phone.press("返回");
  });

  test("a push becomes a notification, whose tap opens its screen", async () => {
    await control.push({ user_id: "1", alert: "温度过高", payload: { code: 42 } });
    await expect.poll(() => callsOf(/JPush.*add\w*Notification/), PATIENT).toMatchObject([{ content: "温度过高" }]);
    // Android's kit reports a tap on the app's own notification like any other.
    const event = system === "android" ? "NotificationEvent" : "LocalNotificationEvent";
    phone.emit(event, { notificationEventType: "notificationOpened", extras: { code: "42" } });
    await expect.poll(shownRoute, PATIENT).toBe("MessageList");
  });

  test("a policy that its office publishes over plain http opens in the phone's browser", async () => {
    const extras = { code: "54", id: "Q7", href: "http://policies.example/Q7.html" };
    phone.emit("NotificationEvent", { notificationEventType: "notificationOpened", extras });
    await expect.poll(() => callsOf(/openURL/), PATIENT).toEqual([extras.href]);
  });

  test.runIf(system === "android")("the back key closes one card and leaves the app open", async () => {
    const leaves = () => callsOf(/invokeDefaultBackPressHandler/).length;
    await open("AboutUs");
    phone.emit("hardwareBackPress", {});
    await phone.settle();
    expect([shownRoute(), leaves()]).toEqual(["MessageList", 0]);
  });

  test("the user is still signed in after the system has ended the app", async () => {
    phone.emit("appStateDidChange", { app_state: "background" });
    await phone.settle();
    phone.stop();
    phone = startPhone(system, demo.origin, phone.disk);
    await phone.find("今日任务");
  });

  test("Hermes compiles the script", { timeout: 300_000 }, () =>
    promisify(execFile)(HERMES_COMPILER, ["-w", "-O0", "-emit-binary", "-out", devNull, scriptFile(system)]),
  );
}
