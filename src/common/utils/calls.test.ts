import { expect, test, vi } from "vitest";
import { makeBounceFunction, makeCancelable } from "./calls";

test("a bounced function counts its creation as a run and drops what comes too soon", () => {
  const now = vi.spyOn(Date, "now").mockReturnValue(0);
  const runs: number[] = [];
  const bounced = makeBounceFunction((time: number) => runs.push(time));
  for (const time of [499, 500, 600, 1000]) {
    now.mockReturnValue(time);
    bounced(time);
  }
  now.mockRestore();
  expect(runs).toEqual([500, 1000]);
});

test("a cancelable task never fails, and hides its result once canceled", async () => {
  const failure = new Error("lost");
  expect(await makeCancelable(Promise.reject(failure)).promise).toBe(failure);

  const task = makeCancelable(Promise.resolve("done"));
  task.cancel();
  expect(await task.promise).toEqual({ isCanceled: true });
});
