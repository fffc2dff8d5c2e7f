// Set-up of every *.service.test.ts: a demo service of its own, with a fresh world for each test.
import { afterAll, afterEach, beforeEach, expect } from "vitest";
import { controlOf, unservedRequests } from "./control";
import { startTestDemo } from "./testWorld";

export const demo = await startTestDemo();
export const control = controlOf(demo.origin);

// The app's settings read this when the test file imports them, which happens after this file has run.
process.env.EXPO_PUBLIC_SERVICE = demo.origin;

// The state and the tokens lie in the browser's storage, which Node lacks.
if (!("window" in globalThis)) {
  const items = new Map<string, string>();
  const value = {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, text: string) => items.set(key, text),
    removeItem: (key: string) => items.delete(key),
  };
  Object.defineProperty(globalThis, "localStorage", { value, configurable: true });
}

beforeEach(() => demo.reset());
afterEach(async () =>
  expect(await unservedRequests(control), "requests that the demo service could not serve").toEqual([]),
);
afterAll(() => demo.stop());
