// Draws every picture of the app from the vector sources in scripts/pictures and writes the tables that name them.
// Usage: node scripts/pictures.mjs
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import sharp from "sharp";
import { toSvg } from "./pictures/kit/svg.mjs";
import { sets } from "./pictures/sets.mjs";
import { entriesOf, tableSource } from "./pictures/table.mjs";

const assets = fileURLToPath(new URL("../src/assets", import.meta.url));

// One file serves every screen density: browsers know nothing of "@2x" and "@3x".
const PIXELS_PER_POINT = 3;

function render({ density = PIXELS_PER_POINT, opaque = false, ...drawing }) {
  const image = sharp(Buffer.from(toSvg(drawing, density)));
  return (opaque ? image.removeAlpha() : image).png({ compressionLevel: 9 }).toBuffer();
}

/** A running bundler sees either the old file or the new one, and no change where there is none. */
function writeIfChanged(path, content) {
  if (existsSync(path) && readFileSync(path).equals(Buffer.from(content))) return false;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(`${path}.new`, content);
  renameSync(`${path}.new`, path);
  return true;
}

/** Pictures first, then their table, then the leftovers, so that the table never names a missing file. */
async function writeSet(set) {
  const folder = join(assets, set.folder);
  const entries = entriesOf(set);
  const written = await Promise.all(
    entries.map(async ({ file, drawing }) => writeIfChanged(join(folder, file), await render(drawing))),
  );
  if (set.table) writeIfChanged(join(folder, "index.ts"), tableSource(set.table, entries));
  for (const file of readdirSync(folder)) {
    if (file.endsWith(".png") && !entries.some((entry) => entry.file === file)) rmSync(join(folder, file));
  }
  return written;
}

const written = [];
for (const set of sets) written.push(...(await writeSet(set)));
console.log(`${written.length} pictures, ${written.filter(Boolean).length} changed`);
