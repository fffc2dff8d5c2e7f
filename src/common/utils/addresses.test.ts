import { expect, test } from "vitest";
import { isWebAddress, resizeAliyunPicture, transformToSafeURL } from "./addresses";

test.each([
  [" http://img.example/a.jpg", "https://img.example/a.jpg"],
  ["//img.example/a.jpg", "https://img.example/a.jpg"],
  ["http://localhost.example/a.jpg", "https://localhost.example/a.jpg"],
  ["http://localhost@img.example/a.jpg", "https://localhost@img.example/a.jpg"],
  ["http://localhost:8787/a.jpg", "http://localhost:8787/a.jpg"],
  ["file:///picked.jpg", "file:///picked.jpg"],
  ["  ", null],
  [7, null],
])("the safe form of %j is %j", (address, safe) => expect(transformToSafeURL(address)).toBe(safe));

test("a resized picture asks for whole pixels, also behind a query", () => {
  expect(resizeAliyunPicture("http://x/a.jpg", true, 199.7)).toBe("https://x/a.jpg?x-oss-process=image/resize,w_199");
  expect(resizeAliyunPicture("http://x/a?v=1", false, 0, 80)).toBe("http://x/a?v=1&x-oss-process=image/resize,h_80");
});

test("only http and https are web addresses", () => {
  const offered = ["https://x/", "HTTP://x", "javascript:alert(1)//https://x", "file:///x", "https://", "/x", null];
  expect(offered.filter(isWebAddress)).toEqual(["https://x/", "HTTP://x"]);
});
