// @vitest-environment jsdom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { ResultRecord } from "@/records";
import { emit } from "../events";
import { busyTexts, showLoading } from "../feedback";
import { AuthManager } from "../request/AuthManager";
import { write } from "../request/write";
import { useInFlight } from "./useInFlight";
import { useLoad } from "./useLoad";
import { usePagedList } from "./usePagedList";
import { useRecordForm } from "./useRecordForm";

/** Requests that wait until the test answers them, in the order it likes. */
function heldRequests<Data>() {
  const waiting: ((result: ResultRecord<Data>) => void)[] = [];
  return {
    send: () => new Promise<ResultRecord<Data>>((resolve) => waiting.push(resolve)),
    answer: (at: number, result: ResultRecord<Data>) => act(async () => waiting[at]?.(result)),
    count: () => waiting.length,
  };
}

test("what was loaded for one farm never shows under another, not for one frame", async () => {
  const requests = heldRequests<string[]>();
  const frames = new Set<string>();
  const { rerender } = renderHook(
    (farm) => {
      const single = useLoad(requests.send, { query: { farm } });
      const list = usePagedList(requests.send, { query: { farm }, keyOf: String });
      for (const row of [...(single.data ?? []), ...list.rows]) frames.add(`${row} under ${farm}`);
    },
    { initialProps: "A" },
  );
  for (const at of [0, 1]) await requests.answer(at, { code: 200, data: ["a"] });
  rerender("B");
  rerender("C");
  for (const at of [4, 5]) await requests.answer(at, { code: 200, data: ["c"] });
  for (const at of [2, 3]) await requests.answer(at, { code: 200, data: ["b"] });
  expect([...frames]).toEqual(["a under A", "c under C"]);
});

test("the latest reload wins, a failed one keeps the data, and a closed page tells nothing", async () => {
  const requests = heldRequests<string>();
  const onError = vi.fn();
  const { result, unmount } = renderHook(() => useLoad(requests.send, { onError }));
  act(() => void result.current.reload());
  await requests.answer(1, { code: 200, data: "new" });
  await requests.answer(0, { code: 200, data: "old" });
  act(() => void result.current.reload());
  await requests.answer(2, { code: -1, msg: "请求超时" });
  expect(result.current).toMatchObject({ data: "new", error: "请求超时", loading: false });

  act(() => void result.current.reload());
  unmount();
  await requests.answer(3, { code: -1, msg: "请求超时" });
  expect(onError).toHaveBeenCalledOnce();
});

test("a load covers the screen for some seconds at most, and takes no other cover away", async () => {
  vi.useFakeTimers();
  const requests = heldRequests<string>();
  renderHook(() => useLoad(requests.send, { cover: true }));
  const covers = [busyTexts.get().length];
  act(() => vi.advanceTimersByTime(3000));
  covers.push(busyTexts.get().length);
  showLoading();
  await requests.answer(0, { code: 200, data: "late" });
  expect([...covers, busyTexts.get().length]).toEqual([1, 0, 1]);
  busyTexts.set([]);
  vi.useRealTimers();
});

test("who waits for an answer that is late or outdated goes on once the newest one is there", async () => {
  const requests = heldRequests<string>();
  const { result } = renderHook(() => useLoad(requests.send));
  const goOn = vi.fn();
  act(() => void result.current.reload().then(goOn));
  act(() => void result.current.reload().then(goOn));
  act(() => void result.current.reload());
  await requests.answer(1, { code: 200, data: "old" });
  expect(goOn).not.toHaveBeenCalled();
  await requests.answer(3, { code: 200, data: "new" });
  expect(goOn).toHaveBeenCalledTimes(2);
});

test("a lost answer and a refusal, but no failed upload, load again what writes change, and unseen", async () => {
  const requests = heldRequests<string>();
  const onError = vi.fn();
  const { result } = renderHook(() => useLoad(requests.send, { onError }));
  await requests.answer(0, { code: 200, data: "old" });
  const fail = (msg: string, code = -1) => act(() => write(Promise.resolve({ code, msg })));

  await fail("上传失败，错误码: 403");
  act(() => emit("connectionRestored"));
  expect(requests.count()).toBe(1);
  await fail("烤房未在烘烤", 400);
  expect(result.current.loading).toBe(false);
  await requests.answer(1, { code: -1, msg: "请求超时" });
  expect(onError).not.toHaveBeenCalled();
  act(() => emit("connectionRestored"));
  expect(requests.count()).toBe(3);

  // A pull in the meantime is the user's own.
  await fail("请求超时");
  act(() => void result.current.refresh());
  await requests.answer(4, { code: -1, msg: "请求超时" });
  expect(onError).toHaveBeenCalledOnce();
});

test("what an unheard save has changed can be taken back, also when the record never came at the opening", async () => {
  const requests = heldRequests<{ pump: { name: string } }>();
  const { result } = renderHook(() => useRecordForm({ pump: { name: "一号水泵" } }, requests.send));
  const save = async (name: string, stored: string) => {
    act(() => result.current.change({ pump: { name } }));
    const settled = result.current.settle(() => undefined);
    await requests.answer(requests.count() - 1, { code: 200, data: { pump: { name: stored } } });
    return (await settled)?.pump.name;
  };
  expect(await save("井泵", "一号水泵")).toBe("井泵");
  expect(await save("一号水泵", "井泵")).toBe("一号水泵");
});

test("a double press saves once, and saving works again afterwards", async () => {
  const requests = heldRequests();
  const { result } = renderHook(() => useInFlight(requests.send));
  const [save] = result.current;
  act(() => void Promise.all([save(), save()]));
  expect([requests.count(), result.current[1]]).toEqual([1, true]);
  await requests.answer(0, { code: 500 });
  act(() => void save());
  expect(requests.count()).toBe(2);
});

test("what was cut off is asked for again by itself after 2, 5, 10, 20 and 40 s, until it comes or is left", async () => {
  vi.useFakeTimers();
  const chance = vi.spyOn(Math, "random").mockReturnValue(0);
  const start = Date.now();
  const asked: number[] = [];
  let answer: ResultRecord<string> = { code: -1, msg: "请求超时" };
  const onError = vi.fn();
  const load = async () => {
    asked.push((Date.now() - start) / 1000);
    return answer;
  };
  const { result, unmount } = renderHook(() => useLoad(load, { onError }));
  const wait = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));

  await wait(90);
  expect(asked).toEqual([0, 2, 5, 10, 20, 40]);
  expect(onError).toHaveBeenCalledOnce();
  expect(result.current).toMatchObject({ error: "请求超时", loading: false });

  // A gateway's page, while the server restarts.
  answer = { code: -4 };
  chance.mockReturnValue(0.5);
  await act(() => result.current.reload());
  answer = { code: 200, data: "new" };
  await wait(90);
  expect(asked.slice(6)).toEqual([90, 93]);
  expect(result.current).toMatchObject({ data: "new", error: undefined });

  answer = { code: -2 };
  await act(() => result.current.reload());
  unmount();
  await vi.advanceTimersByTimeAsync(90_000);
  expect(asked).toHaveLength(9);
  chance.mockRestore();
  vi.useRealTimers();
});

test("what weighs too much to be sent in vain goes out again only when the user asks", async () => {
  vi.useFakeTimers();
  const ask = vi.fn(async () => ({ code: -1 }));
  const { result } = renderHook(() => useLoad(ask, { repeats: false }));
  await act(() => vi.advanceTimersByTimeAsync(90_000));
  act(() => emit("connectionRestored"));
  expect(ask).toHaveBeenCalledOnce();
  await act(() => result.current.reload());
  expect(ask).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});

test("what was cut off waits for the user while the tokens are due: a renewal that fails would sign them out", async () => {
  vi.useFakeTimers();
  const chance = vi.spyOn(Math, "random").mockReturnValue(0);
  const ask = vi.fn(async () => ({ code: -1 }));
  AuthManager.setAuthInfo({ refresh_token: "-", expires_in: 70, auth_time: Date.now() });
  const { unmount } = renderHook(() => useLoad(ask));
  await act(() => vi.advanceTimersByTimeAsync(90_000));
  expect(ask).toHaveBeenCalledTimes(3);
  unmount();
  AuthManager.setAuthInfo({});
  chance.mockRestore();
  vi.useRealTimers();
});
