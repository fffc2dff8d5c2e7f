// The browser build. Metro (metro.config.js) bundles for the phones only.
import { fileURLToPath } from "node:url";
import { defineConfig, loadEnv, type UserConfig } from "vite";

const endings = [".ts", ".tsx", ".js", ".jsx", ".mjs", ".json"];

/** The browser twin of every module: *.web.ts first, react-native-web for react-native. */
export const resolve: UserConfig["resolve"] = {
  alias: [
    { find: /^react-native$/, replacement: "react-native-web" },
    { find: /^@\//, replacement: fileURLToPath(new URL("./src/", import.meta.url)) },
  ],
  mainFields: ["browser", "module", "main"],
  extensions: [...endings.map((ending) => `.web${ending}`), ...endings],
};

export default defineConfig(({ mode }) => {
  const settings = Object.entries({ ...loadEnv(mode, ".", "EXPO_PUBLIC_"), EXPO_OS: "web" });
  return {
    resolve,
    define: {
      __DEV__: mode === "development",
      global: "globalThis",
      ...Object.fromEntries(settings.map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)])),
    },
    // Else it lists every picture, and warns of the libraries' own ways.
    logLevel: "error",
    build: {
      // Small pictures would be written into the first script.
      assetsInlineLimit: 0,
      // expo-modules-core imports four types as if they were values.
      rolldownOptions: { shimMissingExports: true },
    },
  };
});
