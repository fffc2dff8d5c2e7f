import sharp from "sharp";
import { expect, test } from "vitest";
import { labelImage } from "./labelImage";

// The large one needs several blocks in its PNG.
test.each([12, 100])("a label of size %i is a PNG that a strict reader takes, with no ink cut off", async (size) => {
  const address = String(labelImage("4567890.123km㎡", size).image.source);
  const picture = sharp(Buffer.from(address.replace("data:image/png;base64,", ""), "base64"), { failOn: "warning" });
  const { data: ink, info } = await picture.extractChannel("alpha").raw().toBuffer({ resolveWithObject: true });
  const border = ink.filter(
    (_, at) => at < info.width || at >= ink.length - info.width || at % info.width === 0 || (at + 1) % info.width === 0,
  );
  expect(ink.includes(255)).toBe(true);
  expect(border.includes(255)).toBe(false);
});
