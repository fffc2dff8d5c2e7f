import { afterAll, vi } from "vitest";
import { CLOCK_OFFSET, moveClock } from "./calendar";

moveClock(CLOCK_OFFSET);

// Else a component's timer would go off when its page is gone.
if ("document" in globalThis) {
  const { cleanup } = await import("@testing-library/react");
  afterAll(cleanup);
}

// These two need the bundler's runtime, and no unit test looks at pictures.
vi.mock("expo-image", () => ({ Image: () => null }));
vi.mock("expo-linear-gradient", () => ({ LinearGradient: () => null }));
