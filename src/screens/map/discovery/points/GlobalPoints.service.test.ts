// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from "vitest";
import { clearMapCache } from "@/common";
import { shownToast } from "@/common/feedback";
import { storeTokens } from "@/common/request";
import type { MapRegion } from "@/components/map";
import { control } from "../../../../../tests/support/service";
import { GlobalPoints } from "./GlobalPoints";
import { pointsFrom } from "./storedPoints";

const disk = vi.hoisted(() => ({}) as Record<string, string>);
vi.mock("@/platform/kv", () => ({
  kv: {
    get: async (key: string) => disk[key] ?? null,
    setMany: async (entries: object) => void Object.assign(disk, entries),
  },
}));

const DEVICES = "/v1/device/distribution/";

const view = (width: number): MapRegion => ({
  center: [116.5, 39.75],
  zoom: 14,
  ne: [116.5 + width / 2, 39.765],
  sw: [116.5 - width / 2, 39.735],
});
/** 3.4 km from corner to corner, so that 1 km around its middle is asked for. */
const CLOSE = view(0.01);

const MIDDLE = { device_id: "middle", device_type: 1, gps_x: 116.5, gps_y: 39.75 };
const EDGE = { ...MIDDLE, device_id: "edge", gps_y: 39.764 };

const answerWith = (body: object) => control.answer({ path: DEVICES, body });

async function storedDevices(points: GlobalPoints) {
  await points.store();
  return Object.keys(JSON.parse(disk.allDeivceMap || "{}"));
}

/** A map of user 1 that shows both devices. */
async function mapWithDevices() {
  const points = new GlobalPoints("1", async () => ["device:middle", "device:edge"]);
  await points.restore();
  await answerWith({ code: 200, data: [MIDDLE, EDGE] });
  await points.update(CLOSE);
  return points;
}

async function restoredFor(userID: string) {
  const points = new GlobalPoints(userID, async () => []);
  await points.restore();
  return [...points.drawn.get().keys()];
}

beforeEach(async () => {
  await storeTokens({ access_token: "demo-1", refresh_token: "unused", expires_in: 86_400 });
  await clearMapCache();
  shownToast.set(undefined);
});

test.each([
  ["a close view drops what is gone, but only inside the circle it asked for", CLOSE, 200, false, ["edge"]],
  ["a failed request removes nothing", CLOSE, 500, false, ["middle", "edge"]],
  ["nor does a view of half a degree", view(0.5), 200, false, ["middle", "edge"]],
  ["nor an answer that comes after a new move has begun", CLOSE, 200, true, ["middle", "edge"]],
])("%s", async (_, region, code, movesOn, left) => {
  const points = await mapWithDevices();
  await answerWith({ code, data: [] });
  const updating = points.update(region);
  if (movesOn) points.noteMove();
  await updating;
  expect(await storedDevices(points)).toEqual(left);
});

test("a wide view stores its finds by itself", async () => {
  const points = new GlobalPoints("1", async () => []);
  await points.restore();
  await points.update(view(0.5));
  const texts = disk as Record<"globalFeatureCollection" | "allDeivceMap" | "allFarmMap", string>;
  await expect.poll(() => pointsFrom(texts).points.has("farm:F1")).toBe(true);
});

test("what a short gap in the line has cut off comes by itself", async () => {
  const points = new GlobalPoints("1", async () => []);
  await points.restore();
  await control.answer({ path: DEVICES, status: 503 });
  await points.update(CLOSE);
  await answerWith({ code: 200, data: [MIDDLE] });
  await expect.poll(() => [...points.drawn.get().keys()]).toContain("device:middle");
});

test("a map that closes before it has read the cache asks nothing and leaves the cache alone", async () => {
  await (await mapWithDevices()).store();
  await control.clearRequests();
  const early = new GlobalPoints("1", async () => []);
  await early.update(CLOSE);
  expect(await storedDevices(early)).toEqual(["middle", "edge"]);
  expect(await control.requests({ path: DEVICES })).toEqual([]);
});

test("the next user of the phone gets none of the points, and they are wiped", async () => {
  await (await mapWithDevices()).store();
  expect(await restoredFor("1")).toEqual(["device:middle", "device:edge"]);
  expect(await restoredFor("2")).toEqual([]);
  expect(JSON.stringify(disk)).not.toContain("middle");
});

test("an unreadable cache is complained of once", async () => {
  await (await mapWithDevices()).store();
  disk.allDeivceMap = "{oops";
  expect(await restoredFor("1")).toEqual([]);
  expect(shownToast.get()?.text).toBe("resotre failed");

  shownToast.set(undefined);
  await restoredFor("1");
  expect(shownToast.get()).toBeUndefined();
});

test("what is cleared while the map still reads it does not come back", async () => {
  await (await mapWithDevices()).store();
  const points = new GlobalPoints("1", async () => []);
  const restoring = points.restore();
  points.reset();
  await clearMapCache();
  await restoring;
  expect([...points.drawn.get().keys()]).toEqual([]);
});
