// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from "vitest";
import { keepFile } from "@/platform/media/pickedFiles.web";
import { setStorageCredentials, setUserInfo, signIn, store } from "@/store";
import { control, demo } from "../../../tests/support/service";
import { endSession, requestTokens, storeTokens } from "../request";
import { setServerClock } from "../socket/serverClock";
import { downloadFile } from "./download";
import { getImageInfo, uploadToAliyunOSS } from "./objectStorage";

const CREDENTIALS = "/v1/common/oss/sts";
const BUCKET = "/oss/**";

const picked = (content = "麦田") => keepFile(new Blob([content]), "photo.jpg");

async function signInAs(n: number) {
  const { data } = await requestTokens({ phone: `1380000000${n}`, password: "abc123" }, { grant_type: "app" });
  if (!data?.user_info) throw new Error("the demo service refused the sign-in");
  await storeTokens(data);
  store.dispatch(setUserInfo(data.user_info));
  store.dispatch(signIn());
  return data.user_info.user_id;
}

beforeEach(async () => {
  vi.stubGlobal("FormData", (await new Response(new URLSearchParams()).formData()).constructor);
  await endSession();
  await signInAs(1);
});
afterEach(() => {
  vi.restoreAllMocks();
});

describe("uploads", () => {
  test("photos sent in the same moment each get their own address", async () => {
    vi.spyOn(Math, "random").mockReturnValue(0);
    vi.spyOn(Date, "now").mockReturnValue(Date.now());
    const contents = ["a", "bb", "ccc"];
    const results = await Promise.all(contents.map((content) => uploadToAliyunOSS(picked(content))));

    const folder = `${demo.origin}/oss/kolmira/${store.getState().userInfo.user_id}/`;
    for (const { data } of results) expect(data?.replace(folder, "")).toMatch(/^\d{13}\.jpg$/);
    expect(await Promise.all(results.map(async ({ data = "" }) => (await fetch(data)).text()))).toEqual(contents);
  });

  test("a phone whose clock is a day ahead signs by the server's, and keeps its credentials", async () => {
    const now = Date.now();
    await uploadToAliyunOSS(picked());
    vi.spyOn(Date, "now").mockReturnValue(now + 86_400_000);
    setServerClock(now / 1000, Date.now());
    onTestFinished(() => setServerClock(1, 1000));
    await uploadToAliyunOSS(picked());

    const signedAt = (await control.requests({ path: BUCKET })).at(-1)?.headers["x-oss-date"];
    expect(signedAt).toBe(new Date(now).toISOString().replace(/[-:]|\.\d+/g, ""));
    expect(await control.count(CREDENTIALS)).toBe(1);
  });

  test.each([
    [25, 1],
    [17, 2],
  ])("credentials with %i s left are fetched %i times in all", async (seconds, times) => {
    await uploadToAliyunOSS(picked());
    const stored = store.getState().common.aliyunSTS;
    store.dispatch(setStorageCredentials(stored && { ...stored, expiration: Date.now() + seconds * 1000 }));
    expect(await uploadToAliyunOSS(picked())).toMatchObject({ code: 200 });
    expect(await control.count(CREDENTIALS)).toBe(times);
  });

  test("the next user uploads under credentials of their own, even when the last one's arrive late", async () => {
    const realFetch = fetch;
    let nextUser: string | undefined;
    vi.spyOn(globalThis, "fetch").mockImplementationOnce(async (...args) => {
      const answer = await realFetch(...args);
      await endSession();
      nextUser = await signInAs(2);
      return answer;
    });
    expect(await uploadToAliyunOSS(picked())).toMatchObject({ code: -1 });
    expect((await uploadToAliyunOSS(picked())).data).toContain(`/kolmira/${nextUser}/`);
  });

  test("an upload that outlives its user gives no address that could be posted for the next one", async () => {
    const { send } = XMLHttpRequest.prototype;
    vi.spyOn(XMLHttpRequest.prototype, "send").mockImplementationOnce(async function (this: XMLHttpRequest, body) {
      await endSession();
      await signInAs(2);
      send.call(this, body);
    });
    expect((await uploadToAliyunOSS(picked())).data).toBeUndefined();
    expect(await control.requests({ path: BUCKET })).toMatchObject([{ status: 200 }]);
  });

  test.each([{ status: 500 }, { merge: { data: "不是密文" } }, { merge: { data: null } }])(
    "without credentials (%o) nothing is sent",
    async (answer) => {
      await control.answer({ path: CREDENTIALS, ...answer });
      expect(await uploadToAliyunOSS(picked())).toEqual({ code: -1, msg: "获取阿里云SecurityToken失败" });
      expect(await control.count(BUCKET)).toBe(0);
    },
  );

  test.each([
    { status: 503, times: 3, code: 200, sent: 4 },
    { status: 503, times: 4, code: -1, sent: 4 },
    { status: 403, times: 1, code: -1, sent: 1 },
  ])("$times × $status ends with $code, and only a failure keeps the file", async ({ status, times, code, sent }) => {
    const path = picked();
    await control.answer({ method: "PUT", path: BUCKET, status, times });
    expect(await uploadToAliyunOSS(path)).toMatchObject({ code });
    expect(await control.count(BUCKET, "PUT")).toBe(sent);
    expect(await uploadToAliyunOSS(path)).toMatchObject({ code: code === 200 ? -1 : 200 });
  });
});

test("only the bucket is asked for a picture's facts, and without the user's token", async () => {
  const asked = vi.spyOn(globalThis, "fetch");
  expect(await getImageInfo(`${demo.origin}/oss/demo/field.jpg`)).toMatchObject({ ImageWidth: expect.any(Number) });
  expect(await getImageInfo(`${demo.origin}/oss/none.jpg`)).toBeNull();

  expect(asked.mock.calls.map(([, sent]) => Object.keys(sent?.headers ?? {}).join())).toEqual([
    "Accept,Content-Type",
    "Accept,Content-Type",
  ]);

  asked.mockClear();
  const { host } = new URL(demo.origin);
  const elsewhere = [`http://evil.test/${host}/oss/a.jpg`, `http://${host}@evil.test/a.jpg`, "", null];
  const beside = ["/v1/user/exit", "/oss/../v1/user/exit", "/oss/%2E%2e/v1", "/oss/a%2f..%2f..%2fv1", "/ossx/a.jpg"];
  for (const address of [...elsewhere, ...beside.map((path) => demo.origin + path)])
    expect(await getImageInfo(address)).toBeNull();
  expect(asked).not.toHaveBeenCalled();
});

describe("downloads", () => {
  test.each([
    [undefined, -1],
    ["file:///a.jpg", -1],
    ["/oss/", -2],
    ["/oss/photo", -3],
    ["/oss/video.mov", -4],
    ["/oss/.jpg", -5],
    ["/oss/none.jpg", -6],
    ["http://127.0.0.1:1/a.jpg", -8],
  ])("%s is refused with %i", async (address, code) => {
    expect(await downloadFile(address?.replace(/^\//, `${demo.origin}/`))).toMatchObject({ code });
  });

  test("a file that the server names by plain http is fetched over https, as phones demand", async () => {
    const asked = vi.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("no such host"));
    expect(await downloadFile("http://photos.example/a.jpg")).toMatchObject({ code: -8 });
    expect(asked).toHaveBeenCalledWith("https://photos.example/a.jpg", expect.anything());
  });

  test("a video is saved under its own name", async () => {
    const click = vi.spyOn(HTMLAnchorElement.prototype, "click").mockReturnValue();
    const [onBegin, onProgress] = [vi.fn(), vi.fn()];
    const result = await downloadFile(`${demo.origin}/oss/demo/day.mp4`, onBegin, onProgress);

    expect(result).toEqual({ code: 200, msg: "保存成功" });
    expect(click.mock.contexts).toMatchObject([{ download: "day.mp4" }]);
    expect(onBegin).toHaveBeenCalledOnce();
    expect(onProgress.mock.lastCall?.[0].bytesWritten).toBe(onBegin.mock.lastCall?.[0].contentLength);
  });
});
