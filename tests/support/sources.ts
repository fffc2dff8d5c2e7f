import { readdirSync, readFileSync } from "node:fs";

/** The app's own source files with their texts, without tests. */
export const appSources = () =>
  readdirSync("src", { recursive: true, encoding: "utf8" })
    .filter((name) => /(?<!\.test)\.tsx?$/.test(name))
    .map((name) => ({ file: `src/${name}`, text: readFileSync(`src/${name}`, "utf8") }));
