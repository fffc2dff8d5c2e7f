import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { newPatch, newVersion } from "../../../demo/outside/updates";
import { control, demo } from "../../../tests/support/service";

const INDEX = "/patch/KOLMIRA/hotupdate/android/updateMap.json";
const ARCHIVES = "/patch/KOLMIRA/hotupdate/android/*/*";

/** The modules as a fresh start of the app finds them: their locks last for a process. */
async function freshApp() {
  vi.resetModules();
  const { HotUpdate } = await import("./HotUpdate");
  HotUpdate?.setServerUrl(`${demo.origin}/patch/KOLMIRA/hotupdate/android`);
  return {
    ...(await import("../feedback")),
    ...(await import("./AppUpdate")),
    ...(await import("./checkUpdate")),
    ...(await import("./packageDownload")),
    ...(await import("./patchDialog")),
  };
}

let app: Awaited<ReturnType<typeof freshApp>>;

beforeEach(async () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  app = await freshApp();
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const alerts = () => app.ownAlerts.get().map(({ message }) => message);
const count = async (path: string) => (await control.requests({ path })).length;

async function publishPatch(...[code, options]: [number, Parameters<typeof newPatch>[2]?]) {
  await control.clearAnswers();
  for (const rule of newPatch(demo.origin, code, options)) await control.answer({ ...rule, times: null });
}

test.each([
  ["有新版本就不看补丁", newVersion(), 1, 0],
  ["新版本没有安装包，不提示", newVersion({ apkUrl: null }), 0, 1],
  ["版本号不成样子，不提示", newVersion({ version: null }), 0, 1],
  ["版本文件取不到，这次什么都不查", { status: 404 }, 0, 0],
  ["版本文件是一张网页", { body: "<h1>请先登录 Wi-Fi</h1>" }, 0, 0],
])("%s", async (_title, answer, offers, patchChecks) => {
  await control.answer({ path: "/site/version.json", ...answer });
  await app.checkUpdate();
  expect([alerts().length, await count(INDEX)]).toEqual([offers, patchChecks]);
});

test("静默补丁校验不过不安装；下次再下，两次检查同时来也只下一遍", async () => {
  await publishPatch(1, { silent: true, packageHash: "0".repeat(64) });
  await app.checkUpdate();
  expect(await control.outbox()).toEqual([]);

  await publishPatch(1, { silent: true });
  await Promise.all([app.checkUpdate(), app.checkUpdate()]);
  expect(await count(ARCHIVES)).toBe(2);
  expect(await control.outbox()).toMatchObject([{ kind: "install_package", body: { path: "patch1.zip", mode: 2 } }]);
  expect([app.patchDialog.state.get().isOpen, app.shownToast.get()]).toEqual([false, undefined]);
});

test("补丁的地址不是 https，就不去下载", async () => {
  for (const rule of newPatch("http://files.example", 1, { silent: true })) await control.answer(rule);
  const server = vi.spyOn(globalThis, "fetch");
  await app.checkUpdate();
  const asked = server.mock.calls.map(([address]) => String(address));
  server.mockRestore();
  expect(asked).toContainEqual(expect.stringContaining("updateMap.json"));
  expect(asked).not.toContainEqual(expect.stringContaining("files.example"));
});

test("补丁目录坏了就当没有补丁", async () => {
  await control.answer({ path: "/patch/KOLMIRA/hotupdate/android/updateRecord.json", status: 500 });
  for (const rule of newPatch(demo.origin, 1)) await control.answer(rule);
  await app.checkUpdate();
  expect(app.patchDialog.state.get().isOpen).toBe(false);
});

test.each([
  ["服务器报错", { status: 404 }],
  ["状态 200 的错误页", { body: "<h1>请先登录 Wi-Fi</h1>" }],
])("安装包：%s不会交给安装程序", async (_title, answer) => {
  await control.answer({ path: "/site/kolmira.apk", ...answer });
  await app.downloadPackage(`${demo.origin}/site/kolmira.apk`);
  expect([alerts(), app.packageDownload.get()]).toEqual([["下载失败"], { percent: 0 }]);
});

test.each([
  ["没下完", "https://files.example/app.apk", "900", 1],
  ["地址不是 https", "http://files.example/app.apk", "4", 0],
])("安装包：%s算下载失败", async (_title, apkUrl, length, requests) => {
  const server = vi.spyOn(globalThis, "fetch");
  server.mockResolvedValueOnce(new Response("PK..", { headers: { "content-length": length } }));
  await app.downloadPackage(apkUrl);
  expect([alerts(), server.mock.calls.length]).toEqual([["下载失败"], requests]);
  server.mockRestore();
});

const inStore = (version: string, trackViewUrl: string) => ({ resultCount: 1, results: [{ version, trackViewUrl }] });

test.each([
  ["有别的版本就打开", { body: inStore("9.0.0", "https://store.example/app") }, 200],
  ["版本相同不打开", {}, -3],
  ["不是网址的不打开", { body: inStore("9.0.0", "tel:110") }, -3],
  ["查无此应用", { body: { resultCount: 0, results: [] } }, -1],
  ["查询失败", { body: "<h1>502</h1>" }, -2],
])("苹果商店：%s", async (_title, answer, code) => {
  const open = vi.fn();
  vi.stubGlobal("window", { open });
  await control.answer({ path: "/site/store", query: { id: "42" }, merge: {}, ...answer });
  expect(await app.AppUpdate.installFromAppStore("42")).toMatchObject({ code });
  expect(open).toHaveBeenCalledTimes(code === 200 ? 1 : 0);
});
