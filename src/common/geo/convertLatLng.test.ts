import { expect, test } from "vitest";
import { convertLatLng } from "./convertLatLng";

const near = (lat: number, lon: number, digits: number) => ({
  lat: expect.closeTo(lat, digits),
  lon: expect.closeTo(lon, digits),
});

test.each([
  ["gcj_encrypt", 39.915, 116.404, near(39.91640428150164, 116.41024449916938, 12)],
  ["gcj_encrypt", 23.1, 102.7, near(23.0971840734349, 102.70136162299822, 12)],
  ["gcj_decrypt", 39.915, 116.404, near(39.91359571849836, 116.39775550083061, 12)],
  ["gcj_decrypt_exact", 39.91640428150164, 116.41024449916938, near(39.915, 116.404, 8)],
  ["bd_encrypt", 39.915, 116.404, near(39.9213369935102, 116.41036949371028, 12)],
  ["bd_decrypt", 39.915, 116.404, near(39.90865673957631, 116.39762729119315, 12)],
  ["mercator_encrypt", 39.915, 116.404, near(4853597.987624213, 12958034.004496444, 6)],
  ["mercator_decrypt", 4853597.987624213, 12958034.004496444, near(39.915, 116.404, 12)],
  // Abroad only the geocoder's frame is shifted.
  ["gcj_encrypt", 48.85, 2.35, { lat: 48.85, lon: 2.35 }],
  ["gcj_decrypt", 48.85, 2.35, { lat: 48.85, lon: 2.35 }],
  ["bd_encrypt", 48.85, 2.35, near(48.856003882803684, 2.3566273965497357, 12)],
  ["outOfChina", 0.8293, 137.8347, false],
  ["outOfChina", 0.8292, 100, true],
] as const)("%s of %d, %d", (conversion, lat, lon, expected) => {
  expect(convertLatLng[conversion](lat, lon)).toEqual(expected);
});
