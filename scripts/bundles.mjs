// Anybody can read a bundle: the keys that the settings put there are the only ones that it may hold.
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { KIT_SETTINGS } from "./nativeProjects.mjs";
import { demoSettings } from "./prepare.mjs";

const BUNDLES = ["dist-web", "dist-phones/_expo/static/js/android", "dist-phones/_expo/static/js/ios"];

/** Each may stand once, in the app's settings. A second one is built in, and would stay in a real build. */
const SETTINGS = [
  demoSettings.EXPO_PUBLIC_OAUTH_CLIENT_SECRET,
  demoSettings.EXPO_PUBLIC_CREDENTIAL_KEY,
  ...Object.values(KIT_SETTINGS),
];

const NEVER = {
  "a variable of the build machine": new RegExp(demoSettings.PRIVATE_MARKER),
  "the demo users' password": /["'`]abc123["'`]/,
  "a private key": /-----BEGIN [A-Z ]*PRIVATE KEY-----/,
  "a storage key": /\bLTAI[A-Za-z\d]{12,20}\b/,
  "a signed token": /\beyJ[\w-]{10,}\.[\w-]{20,}/,
};

function faultsIn(folder) {
  const files = readdirSync(folder, { recursive: true }).filter((name) => /\.(js|html|json|map)$/.test(name));
  const text = files.map((name) => readFileSync(join(folder, name), "utf8")).join("\n");
  const count = (value) => text.split(value).length - 1;
  return [
    ...(count(SETTINGS[0]) === 0 ? ["no settings at all"] : []),
    ...SETTINGS.filter((value) => count(value) > 1).map((value) => `${value} outside its settings`),
    ...Object.keys(NEVER).filter((what) => NEVER[what].test(text)),
  ].map((fault) => `${folder} holds ${fault}`);
}

/** Answers whether the three exported bundles are free of other keys. */
export function checkBundles() {
  const faults = BUNDLES.flatMap((folder) => (existsSync(folder) ? faultsIn(folder) : `${folder} is missing`));
  for (const fault of faults) console.error(`✗ ${fault}`);
  return faults.length === 0;
}
