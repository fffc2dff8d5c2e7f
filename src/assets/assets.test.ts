import { readdirSync } from "node:fs";
import { expect, test } from "vitest";
import { ImageAssets, MapMarkerIcons, ProductPhotos, WeatherIcons } from ".";

test("every key has a file of its own, and no file is left without a key", () => {
  const named = [ImageAssets, MapMarkerIcons, ProductPhotos, WeatherIcons]
    .flatMap((table) => Object.values(table))
    .map((source) => String(source).replace(/^.*\/src\/assets\//, ""));
  const files = readdirSync(import.meta.dirname, { recursive: true, encoding: "utf8" })
    .map((file) => file.replaceAll("\\", "/"))
    .filter((file) => file.endsWith(".png") && !file.startsWith("app/"));

  expect(named.sort()).toEqual(files.sort());
});

test("every dark twin has its light drawing", () => {
  const orphans = Object.keys(ImageAssets).filter((key) => !(key.replace(/Dark$/, "") in ImageAssets));
  expect(orphans).toEqual([]);
});

test("weather is found by a code given as a number or as text, and an unknown code has no picture", () => {
  expect(WeatherIcons[100]).toMatch(/sunny/);
  expect(WeatherIcons["999"]).toMatch(/unknown/);
  expect([WeatherIcons[304], WeatherIcons[""]]).toEqual([undefined, undefined]);
});
