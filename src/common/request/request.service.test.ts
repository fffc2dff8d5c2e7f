import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { setUserInfo, signIn, store } from "@/store";
import { control, demo } from "../../../tests/support/service";
import {
  AuthManager,
  endSession,
  RequestUtils,
  renewTokens,
  request,
  requestSignedOut,
  requestTokens,
  storeTokens,
} from ".";

const FARMS = "/v1/farm/farm/v2/list";
const TOKEN = "/v1/auth/oauth/token";

const askForFarms = (page_no = 0) => request("getRelativeFarms", { query: { page_no } });
const isSignedIn = () => store.getState().common.hasSignedIn;

/** Asks for the farms, and holds back the first answer that this causes until `meanwhile` has happened. */
function overtakenBy(meanwhile: () => Promise<unknown>) {
  const realFetch = fetch;
  vi.spyOn(globalThis, "fetch").mockImplementationOnce(async (...args) => {
    const answer = await realFetch(...args);
    await meanwhile();
    return answer;
  });
  return askForFarms();
}

async function signInAs(n: number, secondsLeft = 7200) {
  const { data } = await requestTokens({ phone: `1380000000${n}`, password: "abc123" }, { grant_type: "app" });
  if (!data?.user_info) throw new Error("the demo service refused the sign-in");
  await storeTokens({ ...data, expires_in: secondsLeft });
  store.dispatch(setUserInfo(data.user_info));
  store.dispatch(signIn());
  await control.clearRequests();
}

beforeEach(() => signInAs(1));
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

describe("answers", () => {
  test.each([
    [{ body: { code: 0, msg: "好", data: 1 } }, { code: 200, msg: "好", data: 1 }],
    [{ body: { code: 500, error: "坏" } }, { code: 500, msg: "坏" }],
    [{ body: [1, 2] }, { code: 200, data: [1, 2] }],
    [{ body: null }, { code: -4 }],
    [{ status: 404 }, { code: 404, msg: "错误码: 404" }],
    [
      { status: 400, body: { error: "invalid" } },
      { code: 400, msg: "invalid" },
    ],
    [
      { status: 502, body: "<html>" },
      { code: -4, msg: "服务暂时不可用，请稍后重试" },
    ],
  ])("%j means %j", async (answer, result) => {
    await control.answer({ path: FARMS, ...answer });
    expect(await askForFarms()).toMatchObject(result);
    expect(isSignedIn()).toBe(true);
  });

  test("a slow server, a dead server and no network each have their own words", async () => {
    await control.answer({ path: FARMS, delay_ms: 5000 });
    expect(await request("getRelativeFarms", { timeout: 10 })).toEqual({ code: -1, msg: "请求超时" });

    const dead = { url: "http://127.0.0.1:2/" };
    expect(await RequestUtils.fetch(dead)).toEqual({ code: -3, msg: "服务未相应" });
    vi.stubGlobal("navigator", { onLine: false });
    expect(await RequestUtils.fetch(dead)).toEqual({ code: -2, msg: "未检测到网络" });
  });

  test("a request whose id would change the path fails without being sent", async () => {
    expect(await request("delOwnFarm", { path: [".."] })).toMatchObject({ code: -4 });
    expect(await control.requests()).toEqual([]);
  });
});

test("only our own API sees the token and the user id", async () => {
  await askForFarms();
  await RequestUtils.fetch({ url: `${demo.origin.replace("127.0.0.1", "localhost")}/site/version.json` });

  const [ours, foreign] = await control.requests();
  expect(ours).toMatchObject({ user_id: "1", headers: { user_id: "1" } });
  expect(foreign?.headers).not.toHaveProperty("authorization");
  expect(foreign?.headers).not.toHaveProperty("user_id");
});

describe("a 401", () => {
  test.each([{ status: 401 }, { body: { code: 401 } }])(
    "%j ends the session, but not before the sign-in",
    async (answer) => {
      await control.answer({ path: FARMS, times: 2, ...answer });
      await requestSignedOut("getRelativeFarms");
      expect(isSignedIn()).toBe(true);

      await askForFarms();
      expect(isSignedIn()).toBe(false);
      expect(await AuthManager.getAuthInfoFromPreferences()).toMatchObject({ access_token: "", refresh_token: "" });
      expect(await askForFarms()).toEqual({ code: 401 });
      expect(await control.requests({ path: FARMS })).toHaveLength(2);
    },
  );

  test("that comes late leaves the next user signed in", async () => {
    await control.answer({ path: FARMS, status: 401 });
    expect(await overtakenBy(() => signInAs(2))).toMatchObject({ code: 401 });
    expect(isSignedIn()).toBe(true);
  });
});

test("an answer that outlives its session is handed to nobody", async () => {
  expect(await overtakenBy(() => endSession().then(() => signInAs(2)))).toEqual({ code: 401 });
  expect(isSignedIn()).toBe(true);
});

describe("the token refresh", () => {
  test.each([
    [61, 0],
    [60, 1],
  ])("with %i seconds left runs %i times", async (secondsLeft, refreshes) => {
    vi.spyOn(Date, "now").mockReturnValue(Date.now());
    await signInAs(1, secondsLeft);
    await askForFarms();
    expect(await control.requests({ path: TOKEN })).toHaveLength(refreshes);
  });

  test("runs once for everybody, who then go out in order with the new token", async () => {
    await signInAs(1, 0);
    await control.answer({
      path: TOKEN,
      merge: { data: { access_token: "demo-1", user_info: { nick_name: "新名" } } },
    });
    const sent = vi.spyOn(globalThis, "fetch");
    const results = await Promise.all([0, 1, 2].map((page) => askForFarms(page)));

    expect(results.map(({ code }) => code)).toEqual([200, 200, 200]);
    expect(sent.mock.calls.map(([url]) => String(url).slice(demo.origin.length))).toEqual([
      TOKEN,
      ...[0, 1, 2].map((page) => `${FARMS}?page_no=${page}`),
    ]);
    for (const { headers } of await control.requests({ path: FARMS }))
      expect(headers.authorization).toBe("Bearer demo-1");
    expect(store.getState().userInfo.nick_name).toBe("新名");
    expect(await AuthManager.getAuthInfoFromPreferences()).toMatchObject({ access_token: "demo-1", expires_in: 7200 });
  });

  test("is made when the clock has been set back, since the tokens may be older than they seem", async () => {
    vi.spyOn(Date, "now").mockReturnValue(Date.now() - 86_400_000);
    await askForFarms();
    await askForFarms();
    expect(await control.count(TOKEN)).toBe(1);
  });

  test("keeps the user when its answer names none", async () => {
    await signInAs(1, 0);
    await control.answer({ path: TOKEN, merge: { data: { user_info: null } } });
    expect(await askForFarms()).toMatchObject({ code: 200 });
    expect(store.getState().userInfo.user_id).toBe("1");
    expect(await AuthManager.getAuthInfo()).toMatchObject({ user_id: "1" });
  });

  test.each([
    [{ body: { code: 503, msg: "服务繁忙" } }, { code: 503, msg: "服务繁忙" }],
    [{ merge: { data: { access_token: null } } }, { code: -4 }],
  ])("answered with %j signs out and tells everybody who waited", async (answer, failure) => {
    await signInAs(1, 0);
    await control.answer({ path: TOKEN, ...answer });
    expect(await Promise.all([askForFarms(), askForFarms()])).toMatchObject([failure, failure]);
    expect(isSignedIn()).toBe(false);
    expect(await control.requests({ path: FARMS })).toEqual([]);
  });

  test.each([
    [503, true],
    [401, false],
  ])("that only the app has asked for, answered with %i, leaves the user signed in: %s", async (status, stays) => {
    await signInAs(1, 0);
    await control.answer({ path: TOKEN, status });
    expect(await renewTokens("app")).toMatchObject({ code: status });
    expect(isSignedIn()).toBe(stays);
    expect(await askForFarms()).toMatchObject({ code: stays ? 200 : 401 });
  });

  test("does not revive a session that ended while it ran", async () => {
    await signInAs(1, 0);
    expect(await overtakenBy(endSession)).toEqual({ code: 401 });
    expect(await AuthManager.getAuthInfo()).toEqual({});
    expect(store.getState().userInfo).toEqual({});
  });

  test.each([{}, { status: 401 }])("of the last user (%j) leaves the next one alone", async (answer) => {
    await signInAs(1, 0);
    await control.answer({ path: TOKEN, ...answer });
    const nextUserAsks = () => signInAs(2, 0).then(() => askForFarms());

    expect(await overtakenBy(nextUserAsks)).toEqual({ code: 401 });
    expect(await control.requests({ path: FARMS })).toMatchObject([{ user_id: "2" }]);
    expect(store.getState()).toMatchObject({ userInfo: { user_id: "2" }, common: { hasSignedIn: true } });
  });
});
