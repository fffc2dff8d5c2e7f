import { buildDemoApp } from "../../scripts/prepare.mjs";

/** Runs before the browser tests, which must see the app as it is now, not as it was last built. */
// biome-ignore lint/style/noDefaultExport: Playwright asks for one
export default function buildApp() {
  if (!process.env.APP_DIR && !buildDemoApp()) throw new Error("The app cannot be built.");
}
