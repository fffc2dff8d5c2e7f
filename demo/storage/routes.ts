import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { Raw } from "../reply";
import { openRoute } from "../route";
import { storageError } from ".";
import { drawingOf, drawnOnce, factsOf, resized, type Size } from "./pictures";

const CLIP = join(__dirname, "../media/clip.mp4");

const formatOf = (key: string) => (key.endsWith(".png") ? "png" : "jpeg");

/** Reads "image/resize,m_fixed,w_100,h_100" and "video/snapshot,w_300,t_1000". */
function sizeIn(process: string): Size {
  const side = (letter: string) => Number(new RegExp(`,${letter}_(\\d+)`).exec(process)?.[1]) || undefined;
  return { width: side("w"), height: side("h"), fit: process.includes("m_fixed") ? "fill" : "inside" };
}

const drawnPicture = (name: string, process = "") =>
  drawnOnce(`${name}?${process}`, () => resized(drawingOf(name), formatOf(name), sizeIn(process)));

async function madeUp(name: string, process: string) {
  if (name.endsWith(".mp4") && !process) return new Raw("video/mp4", await readFile(CLIP));
  return process === "image/info" ? factsOf(await drawnPicture(name)) : drawnPicture(name, process);
}

async function uploaded(key: string, object: Raw, process: string) {
  if (!process) return object;
  // Nothing here decodes video, so a drawing stands in for the snapshot.
  if (process.startsWith("video/")) return drawnPicture(key, process);
  const processing =
    process === "image/info" ? factsOf(object) : resized(object.content, formatOf(key), sizeIn(process));
  return processing.catch(() => storageError(400, "BadRequest"));
}

export const storageRoutes = [
  openRoute("GET /oss/demo/*name", ({ params, query }) => madeUp(params.name, query.get("x-oss-process") ?? "")),

  openRoute("GET /oss/*key", ({ demo, params: { key }, query }) => {
    const object = demo.storage.objects.get(key);
    return object ? uploaded(key, object, query.get("x-oss-process") ?? "") : storageError(404, "NoSuchKey");
  }),

  openRoute("PUT /oss/*key", ({ demo, params, headers, bytes, now }) =>
    demo.storage.upload(params.key, headers, bytes, now),
  ),
];
