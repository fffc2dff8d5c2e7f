import { readFile } from "node:fs/promises";
import { extname, join, posix } from "node:path";
import { gzipSync } from "node:zlib";
import { html, Raw } from "../reply";

const TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".webmanifest": "application/manifest+json",
  ".wasm": "application/wasm",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".webp": "image/webp",
  ".svg": "image/svg+xml",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
};

/** A script's name holds the hash of its content, so each is packed only once. */
const packedScripts = new Map<string, Buffer>();

function packed(name: string, content: Buffer) {
  const bytes = packedScripts.get(name) ?? gzipSync(content);
  packedScripts.set(name, bytes);
  return bytes;
}

/** A file of the exported browser build; a path without an extension gets the start page. */
export async function appFile(folder: string | undefined, path: string, acceptedEncodings = ""): Promise<Raw> {
  // Normalising below a leading slash drops every ".." that would leave the folder.
  const wanted = posix.normalize(`/${decodeURIComponent(path).replaceAll("\\", "/")}`);
  const name = extname(wanted) ? wanted : "index.html";
  const content = folder && (await readFile(join(folder, name)).catch(() => undefined));
  if (!content) return html("没有此文件", 404);

  const type = TYPES[extname(name)] ?? "application/octet-stream";
  if (name.endsWith(".html")) return new Raw(type, content, 200, { "cache-control": "no-cache" });
  const lasting = { "cache-control": "max-age=31536000, immutable" };
  return name.endsWith(".js") && acceptedEncodings.includes("gzip")
    ? new Raw(type, packed(name, content), 200, { ...lasting, "content-encoding": "gzip" })
    : new Raw(type, content, 200, lasting);
}
