import { expect, onTestFinished, test, vi } from "vitest";
import { pictureBox } from "./pictureBox";
import { contentOf, previewOf, timeLabel } from "./texts";

test.each([
  ['{"type":"text","content":"在吗"}', "text", "在吗", "云朵: 在吗"],
  ['{"type":"image","content":"a.jpg"}', "image", "a.jpg", "云朵: [图片]"],
  ['{"type":"voice","content":"a.mp3"}', "text", "a.mp3", "云朵: "],
  ['{"type":"text","content":{"a":1}}', "text", "", "云朵: "],
  ['{"type":"image","content":7}', "text", "", "云朵: [图片]"],
  ["在吗", "text", "在吗", "云朵: "],
  ["null", "text", "null", "云朵: "],
  [null, "text", "", "频道很安静，没有人说话~"],
])("%s in the room and in the list", (text, type, content, preview) => {
  expect(contentOf(text)).toEqual({ type, content });
  expect(previewOf({ id: "C1", name: "", nick_name: "云朵", content: text })).toBe(preview);
});

test("a time stands above a message after more than three minutes, with the date unless it is today's", () => {
  vi.setSystemTime(new Date(2025, 4, 7, 9));
  onTestFinished(() => void vi.useRealTimers());
  const midnight = new Date(2025, 4, 7).getTime() / 1000;
  expect(timeLabel(midnight + 60, midnight - 120)).toBe("");
  expect(timeLabel(midnight + 60, midnight - 121)).toBe("00:01");
  expect(timeLabel(midnight - 60, 0)).toBe("2025-05-06 23:59");
  expect(timeLabel(null)).toBe("");
});

test.each([
  [3000, 1000, 255, 85],
  [600, 1200, 75, 150],
  [100, 60, 50, 30],
])("a picture of %i × %i pixels is shown %i × %i", (width, height, drawnWidth, drawnHeight) => {
  const box = pictureBox({ width, height }, 2, 255);
  expect([box.width, box.height].map(Math.round)).toEqual([drawnWidth, drawnHeight]);
});
