import { expect, onTestFinished, test, vi } from "vitest";
import { control } from "../../../tests/support/service";
import { emit, listen } from "../events";
import { AuthManager } from "../request";
import { saveFarmSharing } from "./sharing";

test("a change whose answer was lost is learnt when the signal returns", async () => {
  AuthManager.setAuthInfo({ access_token: "demo-1", refresh_token: "-", expires_in: 7200, auth_time: Date.now() });
  const changed = vi.fn();
  onTestFinished(listen("farmChanged", changed));
  const realFetch = fetch;
  const deaf = vi.spyOn(globalThis, "fetch").mockImplementation(async (...asked) => {
    await realFetch(...asked);
    throw new TypeError("fetch failed");
  });

  expect((await saveFarmSharing("F1", false)).code).toBeLessThan(0);
  await vi.waitUntil(() => deaf.mock.calls.length === 2, 20_000);
  deaf.mockRestore();
  await vi.waitFor(() => {
    emit("connectionRestored");
    expect(changed).toHaveBeenCalledWith({ farmID: "F1", patch: { share: 0 } });
  }, 20_000);
  expect(await control.count("/v1/**", "PUT")).toBe(1);
}, 60_000);
