import { vi } from "vitest";
import { CLOCK_OFFSET, moveClock } from "./calendar";

moveClock(CLOCK_OFFSET);

// These two need the bundler's runtime, and no unit test looks at pictures.
vi.mock("expo-image", () => ({ Image: () => null }));
vi.mock("expo-linear-gradient", () => ({ LinearGradient: () => null }));
