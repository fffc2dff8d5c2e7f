import { fileURLToPath } from "node:url";
import { loadEnv } from "vite";
import { defineConfig } from "vitest/config";

// Unit tests run the browser twin of every module: *.web.ts first, react-native-web for react-native.
const endings = [".ts", ".tsx", ".js", ".jsx", ".mjs", ".json"];
const serviceTests = "src/**/*.service.test.{ts,tsx}";

process.env.TZ = "Asia/Shanghai";

export default defineConfig({
  define: { __DEV__: "true", "process.env.EXPO_OS": '"web"' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: "react-native-web" },
      { find: /^@\//, replacement: fileURLToPath(new URL("./src/", import.meta.url)) },
    ],
    mainFields: ["browser", "module", "main"],
    extensions: [...endings.map((ending) => `.web${ending}`), ...endings],
  },
  ssr: { resolve: { mainFields: ["browser", "module", "main"] } },
  test: {
    env: loadEnv("test", process.cwd(), "EXPO_PUBLIC_"),
    setupFiles: ["tests/support/unit.ts"],
    testTimeout: 30_000,
    hookTimeout: 30_000,
    // These packages ship sources that Node cannot load as they are.
    server: { deps: { inline: [/expo/, /react-native/, /react-navigation/] } },
    projects: [
      { extends: true, test: { name: "unit", include: ["{src,demo}/**/*.test.{ts,tsx}"], exclude: [serviceTests] } },
      { extends: true, test: { name: "service", include: [serviceTests], setupFiles: ["tests/support/service.ts"] } },
    ],
  },
});
