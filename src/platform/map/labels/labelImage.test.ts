import sharp from "sharp";
import { expect, test } from "vitest";
import { labelImage } from "./labelImage";

function pictureOf({ image }: ReturnType<typeof labelImage>) {
  const content = String(image.source).replace("data:image/png;base64,", "");
  return sharp(Buffer.from(content, "base64"), { failOn: "warning" });
}

// The large one needs several blocks in its PNG.
test.each([12, 100])("a label of size %i is a PNG that a strict reader takes, with no ink cut off", async (size) => {
  const picture = pictureOf(labelImage("4567890.123km㎡", size));
  const { data: ink, info } = await picture.extractChannel("alpha").raw().toBuffer({ resolveWithObject: true });
  const border = ink.filter(
    (_, at) => at < info.width || at >= ink.length - info.width || at % info.width === 0 || (at + 1) % info.width === 0,
  );
  expect(ink.includes(255)).toBe(true);
  expect(border.includes(255)).toBe(false);
});

test("on its ground a white text can be read over a white line", async () => {
  const picture = pictureOf(labelImage("45.8m", 12, true)).flatten({ background: "white" });
  const greys = await picture.extractChannel(0).raw().toBuffer();
  expect([Math.max(...greys), Math.min(...greys) < 128]).toEqual([255, true]);
});
