// What start, test and build share. Only Node's own modules: this runs before anything is installed.
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { parseEnv } from "node:util";

const APP_SOURCES = [
  "src",
  "index.html",
  "index.ts",
  "vite.config.mts",
  ".env",
  "package.json",
  "package-lock.json",
  "patches",
];

/** The settings of `.env` alone: a real server named in `.env.local` must not get the demo's requests. */
export const demoSettings = {
  ...parseEnv(readFileSync(".env", "utf8")),
  EXPO_NO_DOTENV: "1",
  // Stands for a signing password or the like: bundles.mjs looks whether a bundler has let it through.
  PRIVATE_MARKER: "private-4f1c9a7e",
};

/** Runs a command line in the foreground and answers whether it succeeded. */
export function run(commandLine, env = {}) {
  const options = { stdio: "inherit", shell: true, env: { ...process.env, EXPO_NO_TELEMETRY: "1", ...env } };
  return spawnSync(commandLine, options).status === 0;
}

function fingerprint(paths, hash = createHash("sha256")) {
  for (const path of paths) {
    if (statSync(path).isDirectory()) {
      const entries = readdirSync(path).map((name) => join(path, name));
      fingerprint(entries.sort(), hash);
    } else {
      hash.update(path).update(readFileSync(path));
    }
  }
  return hash;
}

/** Runs the step only when one of the paths has changed since it last succeeded. */
function whenChanged(paths, stampFile, step) {
  const stamp = fingerprint(paths).digest("hex");
  if (existsSync(stampFile) && readFileSync(stampFile, "utf8") === stamp) return true;
  if (!step()) return false;
  writeFileSync(stampFile, stamp);
  return true;
}

/** Installs the packages of the lockfile and mends them by `patches/`, or ends the process: nothing works without them. */
export function install() {
  const installed = whenChanged(["package-lock.json", "patches"], "node_modules/.installed", () =>
    run("npm ci --include=dev --no-audit --no-fund"),
  );
  if (!installed) process.exit(1);
}

/** Writes the browser build that talks to the demo service into `dist-web`. */
export const buildDemoApp = () =>
  whenChanged(APP_SOURCES, "dist-web/.built", () => run("npx vite build --outDir dist-web", demoSettings));
