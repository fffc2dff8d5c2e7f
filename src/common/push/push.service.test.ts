import { beforeEach, expect, test, vi } from "vitest";
import { setDefaultFarm, setUserInfo, signIn, signOut, store } from "@/store";
import { control } from "../../../tests/support/service";
import { listen } from "../events";
import { AuthManager } from "../request";
import { asPayload, handlePushMessage } from "./handlePushMessage";
import { handlePushTap } from "./taps";

const { open, currentRoute } = vi.hoisted(() => ({ open: vi.fn(), currentRoute: vi.fn() }));
vi.mock("../navigation/NavigationServices", () => ({
  present: open,
  NavigationServices: { push: open, getCurrentRouteName: currentRoute },
}));

const live = { code: 15, rtmp_pull_url: "rtmp://h/live/D123_abc?k=a/b_c", live_time_duration: "30", start_time: "5" };
const liveStart = { device_id: "D123", live_time_duration: 30, start_time: 5000 };
const task = { code: 50, item_id: "T1", farm_plan_id: "J1", farm_id: "F1", target_user_id: 1 };

beforeEach(() => {
  vi.resetAllMocks();
  AuthManager.setAuthInfo({ access_token: "demo-1", refresh_token: "-", expires_in: 7200, auth_time: Date.now() });
  store.dispatch(setUserInfo({ user_id: "1" }));
  store.dispatch(setDefaultFarm({ id: "F5" }));
  store.dispatch(signIn());
});

test("a live stream's device is read from its address; a controller's news other than 51 raise nothing", () => {
  const heard = vi.fn();
  listen("live_stream_ready", heard);
  listen("c_control_callback", heard);
  for (const payload of [live, { code: 15 }, { code: "51", route: "3" }, { code: 52 }, { code: 53 }, {}]) {
    handlePushMessage(payload);
  }
  expect(heard.mock.calls).toEqual([[liveStart], [{ code: "51", route: "3" }]]);
});

test("a payload keeps only what a screen can show, and a text that came as a number is a text", () => {
  const heard = vi.fn();
  listen("newPrivateLetter", heard);
  const letter = { code: "9", id: 3, content: 110, nick_name: { a: 1 }, head_picture: ["x"], parameter: null };
  for (const value of [letter, { code: { valueOf: 9, toString: 9 } }, [9], "9", null])
    handlePushMessage(asPayload(value));
  expect(heard.mock.calls).toEqual([[{ code: "9", id: 3, content: "110" }]]);
});

test.each([
  [{ code: "48" }, "MessageList", { title: "虫害日志", type: 11 }],
  [{ code: 53, device_id: 7 }, "ControllerDetail", { deviceID: "7" }],
  [{ code: 16, device_id: "D1" }, "LiveRecord", { device_id: "D1" }],
  [
    { code: 9, session_id: "S1", nick_name: "云朵", target_user_id: 8 },
    "ChatRoom",
    { session_id: "S1", target_name: "云朵", target_user_id: "8" },
  ],
  [
    live,
    "LiveRoom",
    {
      roomInfo: {
        ...liveStart,
        status: 1,
        camera1: "rtmp://h/live/D123_one?k=a/b_c",
        camera2: "rtmp://h/live/D123_two?k=a/b_c",
      },
    },
  ],
])("a tap on %j opens %s", async (payload, route, params) => {
  await handlePushTap(payload);
  expect(open.mock.calls).toEqual([[route, params]]);
});

test.each([
  { code: 20 },
  { code: 51, device_id: "../../user/exit" },
  { code: 9, target_user_id: "8", session_id: "a?b" },
  { code: 54, id: "Q1", href: "javascript:alert(1)" },
  { ...live, rtmp_pull_url: "rtmp://h/live/.._one" },
  { ...task, target_user_id: "2" },
  { ...task, farm_id: "F1/x" },
])("a tap on %j opens and asks nothing", async (payload) => {
  await handlePushTap(payload);
  expect(open).not.toHaveBeenCalled();
  expect(await control.requests()).toEqual([]);
});

test("no message list opens over another, and nothing at all after the sign-out", async () => {
  currentRoute.mockReturnValueOnce("MessageList");
  await handlePushTap({ code: 6 });
  store.dispatch(signOut());
  await handlePushTap({ code: 6 });
  expect(open).not.toHaveBeenCalled();
});

test("a task opens with its own farm as the current one, or with the old farm when that cannot be had", async () => {
  open.mockImplementation(() => store.getState().defaultFarm);
  await control.answer({ path: "/v1/farm/farm/v2/base/info/F1", status: 503 });
  await handlePushTap(task);
  await handlePushTap(task);

  expect(open).toHaveBeenLastCalledWith("TaskDetail", { taskInfo: { id: "T1", farm_plan_id: "J1" }, farmID: "F1" });
  expect(open.mock.results).toMatchObject([
    { value: { id: "F5" } },
    { value: { id: "F1", farm_name: "青禾示范农场", owner: 1 } },
  ]);
});
