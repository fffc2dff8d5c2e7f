import { loadEnv } from "vite";
import { defineConfig } from "vitest/config";
import { resolve } from "./vite.config.mts";

const serviceTests = "src/**/*.service.test.{ts,tsx}";

process.env.TZ = "Asia/Shanghai";

export default defineConfig({
  define: { __DEV__: "true", "process.env.EXPO_OS": '"web"' },
  // Unit tests run the browser twin of every module.
  resolve,
  ssr: { resolve: { mainFields: ["browser", "module", "main"] } },
  test: {
    env: loadEnv("test", process.cwd(), "EXPO_PUBLIC_"),
    setupFiles: ["tests/support/unit.ts"],
    // These run while the browser tests keep the machine busy.
    testTimeout: 60_000,
    expect: { poll: { timeout: 15_000 } },
    // A hook that imports a fresh app first waits for all its files to be compiled.
    hookTimeout: 120_000,
    // These packages ship sources that Node cannot load as they are.
    server: { deps: { inline: [/expo/, /react-native/, /react-navigation/] } },
    projects: [
      { extends: true, test: { name: "unit", include: ["{src,demo}/**/*.test.{ts,tsx}"], exclude: [serviceTests] } },
      { extends: true, test: { name: "service", include: [serviceTests], setupFiles: ["tests/support/service.ts"] } },
      { extends: true, test: { name: "phone", include: ["tests/phone/*.phone.ts"] } },
    ],
  },
});
