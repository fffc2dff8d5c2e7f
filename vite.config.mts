// The browser build. Metro (metro.config.js) bundles for the phones only.
import { parse } from "node:path";
import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import { defineConfig, loadEnv, type Plugin, type UserConfig } from "vite";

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

/** Libraries reach these from their entries, so they would travel in the first script; the app never runs them. */
const UNUSED = [
  /react-native-web\/.*\/Animated(Flat|Section)List\.js$/,
  // Screens have their own bar, and addresses are read by DeepLinkManager.
  /@react-navigation\/.*\/Header\.js$/,
  /@react-navigation\/.*\/getStateFromPath\.js$/,
  // Metro's loader of scripts. Its `eval` keeps the minifier from shortening any name in the script.
  /expo\/src\/async-require\/index\.ts$/,
];

const REQUIRE_SCREENS = "require('react-native-screens')";
/** All that the navigators use of that library. */
const SCREENS = ["Screen", "ScreenContainer", "screensEnabled"];

/** It rests on the libraries' own text, and stops the build when that has changed: then read their sources again. */
const lighterLibraries: Plugin = {
  name: "lighter-libraries",
  apply: "build",
  load: {
    filter: { id: UNUSED },
    handler: (file) => `function leftOut() { throw new Error("left out of the build by vite.config.mts"); }
      export { leftOut as default, leftOut as ${parse(file).name} };`,
  },
  // A `require` takes a library whole and at once, and here with it all that any screen uses of react-native-web.
  transform: {
    filter: { id: /@react-navigation\//, code: /require\(.react-native-screens/ },
    handler(code, file) {
      const used = [...code.matchAll(/\bScreens\??\.(?!js\b)(\w+)/g)].map(([, name = ""]) => name);
      const isKnown = code.includes(REQUIRE_SCREENS) && used.length > 0 && used.every((name) => SCREENS.includes(name));
      if (!isKnown) this.error(`${file} uses react-native-screens in another way than before`);
      const parts = `{ ${SCREENS.join(", ")} }`;
      return `import ${parts} from "react-native-screens"; ${code.replace(REQUIRE_SCREENS, parts)}`;
    },
  },
  buildEnd(failure) {
    const files = [...this.getModuleIds()];
    // The benchmark builds a page without the navigator.
    if (failure || !files.some((file) => file.endsWith("/Navigator.tsx"))) return;
    const gone = UNUSED.find((pattern) => !files.some((file) => pattern.test(file)));
    if (gone) this.error(`No file matches ${gone} any more`);
    const user = files.find((file) => /Animated\.(Flat|Section)List/.test(this.getModuleInfo(file)?.code ?? ""));
    if (user) this.error(`${user} uses an animated list, which is left out`);
  },
};

/** What belongs to the app itself on Vite's own server; for all else its page asks the demo service. */
const OWN_FILES = "[?]|$|@|src/|node_modules/|index[.]|package[.]json";

export default defineConfig(({ command, mode }) => {
  const settings = Object.entries({ ...loadEnv(mode, ".", "EXPO_PUBLIC_"), EXPO_OS: "web" });
  return {
    resolve,
    // On Vite's own server, a changed component shows in place: the open screen stays, with what was typed in it.
    plugins: [lighterLibraries, command === "serve" && react()],
    define: {
      __DEV__: mode === "development",
      global: "globalThis",
      ...Object.fromEntries(settings.map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)])),
    },
    server: {
      proxy: { [`^/(?!${OWN_FILES})`]: { target: process.env.DEMO_SERVICE ?? "http://127.0.0.1:8787", ws: true } },
    },
    // Vite's own server bundles the libraries apart from the app, and knows nothing there of what stands above.
    optimizeDeps: {
      rolldownOptions: {
        // Else Expo looks for its own development server.
        transform: { define: { __DEV__: "false" } },
        shimMissingExports: true,
        resolve: { ...resolve, alias: { "react-native$": "react-native-web" } },
      },
    },
    // Else a build lists every picture, and warns of the libraries' own ways.
    logLevel: command === "build" ? "error" : "info",
    build: {
      // Small pictures would be written into the first script. The back arrow is: it must also be there without a signal.
      assetsInlineLimit: (file) => file.endsWith("/nav_back_icon.png"),
      // expo-modules-core imports four types as if they were values.
      rolldownOptions: { shimMissingExports: true },
    },
  };
});
