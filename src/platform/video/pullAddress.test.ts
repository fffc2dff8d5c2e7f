import { expect, test } from "vitest";
import { pullAddress } from "./pullAddress";

test.each([
  ["rtmp://live.example/farm/D1_one?key=a.b", "https://live.example/farm/D1_one.m3u8?key=a.b"],
  ["http://127.0.0.1:8787/live/D1_two", "http://127.0.0.1:8787/live/D1_two.m3u8"],
  ["https://live.example/farm/D1.flv?key=1", "https://live.example/farm/D1.m3u8?key=1"],
])("%s is played from %s", (address, played) => expect(pullAddress(address, "m3u8")).toBe(played));
