import { expect, test } from "vitest";
import type { BarrageEntry } from "@/records";
import { BarrageTracks } from "./BarrageTracks";

function overlayWith(titles: string) {
  const tracks = new BarrageTracks(3);
  for (const title of titles) tracks.add(title);
  return {
    tracks,
    entry: (title: string) => tracks.running.get().find((entry) => entry.title === title) as BarrageEntry,
    shown: () => tracks.running.get().map(({ title, indexOfLine }) => title + indexOfLine),
  };
}

test("texts fill the three tracks, and the waiting ones follow whichever becomes free first", () => {
  const { tracks, entry, shown } = overlayWith("abcde");
  expect(shown()).toEqual(["a0", "b1", "c2"]);

  tracks.free(entry("c"));
  tracks.remove(entry("c"));
  expect(shown()).toEqual(["a0", "b1", "d2"]);

  tracks.free(entry("b"));
  tracks.free(entry("d"));
  tracks.free(entry("a"));
  tracks.add("f");
  expect(shown()).toEqual(["a0", "b1", "d2", "e1", "f0"]);
});

test("a text that leaves one video takes nothing from another", () => {
  const [first, second] = [overlayWith("a"), overlayWith("abcd")];
  second.tracks.remove(first.entry("a"));
  expect(second.shown()).toEqual(["a0", "b1", "c2"]);
});

test("switching off drops what is shown, what waits and what comes meanwhile", () => {
  const { tracks, entry, shown } = overlayWith("abcd");
  tracks.disable();
  tracks.add("e");
  tracks.enable();
  tracks.add("f");
  tracks.free(entry("f"));
  expect(shown()).toEqual(["f0"]);
});
