import { expect, test, vi } from "vitest";
import type { LngLat } from "@/records";
import { Placement } from "./Placement";

vi.mock("@/common/geo/places", () => ({ addressAt: async () => ({}) }));

test("a save takes the place under the pin, though the flung map still glides and has reported nothing yet", async () => {
  const [stored, reached]: LngLat[] = [
    [116.4, 39.8],
    [116.5, 39.8],
  ];
  const reportPin = async () => placement.choose(reached as LngLat);
  const placement: Placement = new Placement({ location: stored, address: "" }, () => ({ reportPin, moveTo: vi.fn() }));
  expect(await placement.located()).toMatchObject({ location: reached });
});
