import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { storePackage } from "./update/installer.web";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test("a download may be slow for as long as it moves, and ends when it falls silent", async () => {
  const { readable, writable } = new TransformStream<Uint8Array>();
  const line = writable.getWriter();
  const server = vi.spyOn(globalThis, "fetch").mockResolvedValue(new Response(readable));
  const failed = vi.fn();
  storePackage("https://files.example/app.apk", () => {}).catch(failed);

  for (let part = 0; part < 3; part++) {
    await vi.advanceTimersByTimeAsync(25_000);
    await line.write(new Uint8Array(1));
  }
  expect(failed).not.toHaveBeenCalled();

  await vi.advanceTimersByTimeAsync(31_000);
  expect(failed).toHaveBeenCalledOnce();
  expect(server.mock.calls[0]?.[1]?.signal?.aborted).toBe(true);
});
