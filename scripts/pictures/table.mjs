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

const byFile = (a, b) => a.file.localeCompare(b.file, "en", { numeric: true });
const variableOf = (key) => (/^\d/.test(key) ? `code${key}` : key);

/** The TypeScript module that names the files of a set. */
export function tableSource(table, entries) {
  return [
    "// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.",
    ...entries.toSorted(byFile).map(({ key, file }) => `import ${variableOf(key)} from "./${file}";`),
    "",
    `export const ${table} = {`,
    ...entries.map(({ key }) => (variableOf(key) === key ? `  ${key},` : `  ${key}: ${variableOf(key)},`)),
    "} as const;",
    "",
  ].join("\n");
}
