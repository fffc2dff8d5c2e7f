import { Raw } from "../reply";
import { certificate } from "./drawing/certificate";
import { landscape } from "./drawing/landscape";
import { portrait } from "./drawing/portrait";
import { qrCode, qrTextOf } from "./drawing/qr";

export interface Size {
  width?: number;
  height?: number;
  fit?: "inside" | "fill";
}

const LONGEST_SIDE = 1600;
const KEPT_PICTURES = 500;
const drawn = new Map<string, Promise<Raw>>();

// Loaded on first use: most tests never ask for a picture.
const open = async (content: Buffer | string) => (await import("sharp")).default(Buffer.from(content));

/** The SVG drawing for the name of a made-up picture. */
export function drawingOf(name: string) {
  const qrText = qrTextOf(/^qr\/(.+)\.png$/.exec(name)?.[1] ?? "");
  if (qrText) return qrCode(qrText);
  if (name.startsWith("head-")) return portrait(name);
  if (name.startsWith("certificate")) return certificate(name);
  return landscape(name, name.startsWith("panorama"));
}

export async function resized(
  content: Buffer | string,
  format: "jpeg" | "png",
  { width, height, fit = "inside" }: Size,
) {
  const [boxWidth, boxHeight] = [width, height].map((side) => (side ? Math.min(side, LONGEST_SIDE) : undefined));
  const picture = (await open(content)).autoOrient().resize({ width: boxWidth, height: boxHeight, fit });
  const bytes = await (format === "png" ? picture.png() : picture.jpeg({ quality: 88 })).toBuffer();
  return new Raw(`image/${format}`, bytes, 200, { "cache-control": "max-age=86400" });
}

/** Draws a picture once for each key; drawings depend on nothing but their name, so they outlive resets. */
export function drawnOnce(key: string, draw: () => Promise<Raw>) {
  if (drawn.size > KEPT_PICTURES) drawn.clear();
  const picture = drawn.get(key) ?? draw();
  drawn.set(key, picture);
  return picture;
}

export async function factsOf({ content }: Raw) {
  const { format, width, height } = await (await open(content)).metadata();
  return {
    FileSize: { value: String(content.length) },
    Format: { value: format === "jpeg" ? "jpg" : format },
    ImageHeight: { value: String(height) },
    ImageWidth: { value: String(width) },
  };
}
