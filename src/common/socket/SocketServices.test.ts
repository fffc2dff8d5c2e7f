import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { decode, encode, type Message } from "@/platform/socket/protobuf";
import { Frame, schema } from "@/platform/socket/schema";
import { listen } from "../events";
import { shownToast } from "../feedback";
import { shownNotices } from "../push/notices";
import { renewTokens, risksSession } from "../request/authorized";
import { SocketServices } from "./SocketServices";

vi.mock("../navigation/NavigationServices", () => ({}));
vi.mock("../request/authorized", { spy: true });

/** A line whose far end the test plays, silence included, which the demo service cannot do. */
class Line {
  static all: Line[] = [];
  readyState = 0;
  sent: unknown[] = [];
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: ArrayBuffer }) => void;

  constructor() {
    Line.all.push(this);
  }
  send(bytes: Uint8Array) {
    this.sent.push(decode(Frame, bytes).messageType);
  }
  close() {
    this.readyState = 2;
  }

  opens() {
    this.readyState = 1;
    this.onopen?.();
    return this;
  }
  closes() {
    this.readyState = 3;
    this.onclose?.();
  }
  says(messageType: "S10001" | "S10003" | "S20004", message: Message) {
    this.onmessage?.({
      data: encode(Frame, { messageType, payload: encode(schema[messageType].S2C, message) }).buffer,
    });
    return this;
  }
}

const line = () => Line.all.at(-1) as Line;
const logIn = (status = 1) => line().opens().says("S10003", { status });

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal("WebSocket", Line);
  Line.all = [];
  SocketServices.setup();
});
afterEach(SocketServices.release);

test("a heartbeat follows the login, and each further one a minute after the last answer", () => {
  const heard: string[] = [];
  SocketServices.addListener((type, _message) => heard.push(type));
  logIn().says("S10001", { serverTime: 7 });
  line().onmessage?.({ data: Uint8Array.of(255).buffer });

  vi.advanceTimersByTime(59_999);
  expect(line().sent).toEqual(["S10003", "S10001"]);
  vi.advanceTimersByTime(1);
  expect(line().sent).toEqual(["S10003", "S10001", "S10001"]);
  expect(heard).toEqual(["S10003", "S10001"]);
  expect(SocketServices.getLastServerTime()).toBe(7);
});

test("a line that falls silent is replaced, although it never reports its close", () => {
  logIn();
  vi.advanceTimersByTime(20_999);
  expect([Line.all.length, SocketServices.isRescuing()]).toEqual([1, true]);
  vi.advanceTimersByTime(1);
  expect(line().opens().sent).toEqual(["S10003"]);
  expect([Line.all.length, SocketServices.isRescuing()]).toEqual([2, false]);
});

test("a line that was slow to open is kept while due tokens are renewed for its login", async () => {
  vi.mocked(risksSession).mockReturnValueOnce(true);
  vi.mocked(renewTokens).mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 30_000, null)));
  vi.advanceTimersByTime(15_000);
  line().opens();
  await vi.advanceTimersByTimeAsync(15_000);
  expect([Line.all.length, line().sent]).toEqual([1, ["S10003"]]);
});

test("no message is taken while the login waits for new tokens: the server would drop it unheard", async () => {
  vi.mocked(risksSession).mockReturnValueOnce(true);
  vi.mocked(renewTokens).mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 5000, null)));
  line().opens();
  expect(SocketServices.send("CU002", {})).toBe(false);
  await vi.advanceTimersByTimeAsync(5000);
  expect(SocketServices.send("CU002", {})).toBe(true);
  expect(line().sent).toEqual(["S10003", "CU002"]);
});

test("a line that never opens is replaced, and the app hears once that the connection is back", () => {
  const restored = vi.fn();
  listen("connectionRestored", restored);
  vi.advanceTimersByTime(21_000);
  expect(Line.all).toHaveLength(2);
  logIn().says("S10003", { status: 1 });
  expect(restored).toHaveBeenCalledOnce();
});

test("a line that flaps is told of once in ten seconds, and never while it is down", () => {
  const restored = vi.fn();
  const stopListening = listen("connectionRestored", restored);
  const flap = () => {
    line().closes();
    vi.advanceTimersByTime(1000);
    logIn().says("S10001", {});
  };
  logIn().says("S10001", {});
  for (let second = 1; second <= 5; second++) flap();
  expect(restored).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(6000);
  expect(restored).toHaveBeenCalledTimes(2);

  flap();
  line().closes();
  vi.advanceTimersByTime(15_000);
  expect(restored).toHaveBeenCalledTimes(2);
  logIn();
  expect(restored).toHaveBeenCalledTimes(3);
  stopListening();
});

test("who comes back after long hears of the line anew, also when it has held all the while", () => {
  const restored = vi.fn();
  const stopListening = listen("connectionRestored", restored);
  logIn();
  SocketServices.comeBack(false);
  SocketServices.comeBack(true);
  vi.advanceTimersByTime(1000);
  expect(restored).not.toHaveBeenCalled();
  logIn();
  expect([Line.all.length, restored.mock.calls.length]).toEqual([2, 1]);
  stopListening();
});

test("a refused login is told once for each loss", () => {
  const told = [0, 0, 1, 0].map((status) => {
    shownToast.set(undefined);
    logIn(status).closes();
    vi.advanceTimersByTime(1000);
    return shownToast.get()?.text;
  });
  expect(told).toEqual(["推送服务连接失败", undefined, undefined, "推送服务连接失败"]);
});

test("the late close of the last user's socket leaves the new one alone", () => {
  const old = logIn();
  SocketServices.release();
  expect(SocketServices.send("CU001", {})).toBe(false);
  SocketServices.setup();
  SocketServices.setup();
  logIn().says("S10001", {});

  old.closes();
  expect(SocketServices.isRescuing()).toBe(false);
  vi.advanceTimersByTime(60_000);
  expect(Line.all).toHaveLength(2);
  expect(line().sent).toHaveLength(3);
});

test("each push is one event, each alert one notice, and a sign-out takes the notices away", () => {
  const events = vi.fn();
  listen("live_stream_end", events);
  const ended = (device_id: string) => JSON.stringify({ code: "17", device_id });
  logIn()
    .says("S20004", { alert: " 直播结束 ", alertParameter: ended("D1"), sms: ended("D1") })
    .says("S20004", { sms: ended("D2") })
    .says("S20004", { sms: "null" })
    .says("S20004", { alert: "没有内容", alertParameter: "{" });

  expect(events.mock.calls).toEqual([[{ device_id: "D1" }], [{ device_id: "D2" }]]);
  expect(shownNotices.get()).toMatchObject([{ text: "没有内容" }, { text: "直播结束" }]);
  SocketServices.release();
  expect(shownNotices.get()).toEqual([]);
});
