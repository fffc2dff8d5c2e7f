import { execFileSync } from "node:child_process";
import { createRequire } from "node:module";

const biome = createRequire(import.meta.url).resolve("@biomejs/biome/bin/biome");

const snakeCase = (name) =>
  name
    .replace(/([a-z0-9])([A-Z])/g, "$1_$2")
    .replace(/([A-Z])([A-Z][a-z]{2})/g, "$1_$2")
    .toLowerCase();

/**
 * Lists the keys, files and drawings of a set. A drawing given as a function of the mode yields its `Dark` twin as
 * well. The file is named after the key, less the `family` pattern that all keys of the folder share.
 */
export function entriesOf({ pictures, family = "" }) {
  return Object.entries(pictures)
    .flatMap(([key, source]) =>
      typeof source === "function"
        ? [
            [key, source("light")],
            [`${key}Dark`, source("dark")],
          ]
        : [[key, source]],
    )
    .map(([key, drawing]) => ({ key, drawing, file: `${drawing.name ?? snakeCase(key.replace(family, ""))}.png` }));
}

const variableOf = (key) => (/^\d/.test(key) ? `code${key}` : key);

/** The TypeScript module that names the files of a set. */
export function tableSource(table, entries) {
  const source = [
    "// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.",
    "",
    ...entries.map(({ key, file }) => `import ${variableOf(key)} from "./${file}";`),
    "",
    `export const ${table} = {`,
    ...entries.map(({ key }) => (variableOf(key) === key ? `  ${key},` : `  ${key}: ${variableOf(key)},`)),
    "} as const;",
    "",
  ].join("\n");
  // Formatted as the linter wants it, or the two would keep rewriting each other's work.
  return execFileSync(process.execPath, [biome, "check", "--write", "--stdin-file-path=table.ts"], { input: source });
}
