// @vitest-environment jsdom
import { expect, test } from "vitest";
import { addPoints, NO_POINTS, type Points, pointsIn, replacePoints } from "./points";
import { pointsFrom, textsOf } from "./storedPoints";

/** "a+ b-" stands for device a online and device b offline. */
const devices = (text: string) =>
  pointsIn(
    "device",
    (text.match(/\S+/g) ?? []).map(([device_id, sign]) => ({
      device_id,
      device_type: 1,
      status: sign === "+" ? "online" : "offline",
      gps_x: 116,
      gps_y: 39,
    })),
  );
const known = (text: string) => addPoints(NO_POINTS, devices(text));
const drawn = (points: Points) =>
  [...points.values()]
    .map(({ feature: { properties } }) => `${properties.id}${properties.icon === "Snare" ? "+" : "-"}`)
    .join(" ");

test.each([
  ["a new device joins", "a+", "b+", "a+ b+"],
  ["a known one keeps its picture", "a+", "a- b-", "a+ b-"],
  ["of a double the first counts", "", "a+ a-", "a+"],
])("adding: %s", (_, before, answer, after) => {
  expect(drawn(addPoints(known(before), devices(answer)))).toBe(after);
});

test.each([
  ["one in view that is no longer listed goes", "a+ b+", "a+ b+", "b+", "b+"],
  ["one out of view stays", "a+ b+", "b+", "", "a+"],
  ["one that is listed again is refreshed, in view or not", "a+ b+", "a+", "a- b-", "a- b-"],
  ["of a double the last counts", "", "", "a+ a-", "a-"],
])("replacing: %s", (_, before, inView, answer, after) => {
  expect(drawn(replacePoints(known(before), devices(answer), devices(inView)))).toBe(after);
});

test("what an answer only repeats is not drawn again", () => {
  const before = known("a+ b+");
  expect(addPoints(before, devices("a-"))).toBe(before);
  expect(replacePoints(before, devices("b+ a+"), devices("a+ b+"))).toBe(before);
  expect(replacePoints(before, devices("a+ b-"), []).get("device:a")).toBe(before.get("device:a"));
});

test("broken records never reach the map, and numbers may come as texts", () => {
  const answer = [
    null,
    "rubbish",
    { gps_x: 116, gps_y: 39 },
    { device_id: "nowhere", gps_x: 0, gps_y: 0 },
    { device_id: "half", gps_x: 116, gps_y: null },
    { device_id: "texts", device_type: "15", owner: "2", gps_x: "113.25", gps_y: "23.1" },
  ];
  expect(pointsIn("device", answer).map(({ feature }) => feature)).toMatchObject([
    { geometry: { coordinates: [113.25, 23.1] }, properties: { id: "texts", iconType: 15, owner: 2 } },
  ]);
  expect(pointsIn("device", { data_list: [] })).toEqual([]);
});

test("stored points come back as they were, unless the three texts disagree", () => {
  // A farm and a device may have the same id.
  const points = addPoints(known("a+ b- c+"), pointsIn("farm", [{ farm_id: "a", gps_x: 1, gps_y: 2, owner: 1 }]));
  const texts = textsOf(points);
  expect(pointsFrom(texts)).toEqual({ points });
  expect(pointsFrom({ ...texts, allFarmMap: "" })).toEqual({ points: NO_POINTS, complaint: "cache incorrect:3/4" });
});
