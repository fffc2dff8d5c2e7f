import { vi } from "vitest";

// These two need the bundler's runtime, and no unit test looks at pictures.
vi.mock("expo-image", () => ({ Image: () => null }));
vi.mock("expo-linear-gradient", () => ({ LinearGradient: () => null }));
