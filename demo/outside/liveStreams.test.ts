import { expect, onTestFinished, test } from "vitest";
import { startDemo } from "../server";

test("the phones' playlist moves on with the clock, and marks where the clip begins again", async () => {
  const demo = await startDemo();
  onTestFinished(() => demo.stop());
  const playlistAt = async (seconds: number) => {
    demo.reset({ now: seconds * 1000 });
    return (await fetch(`${demo.origin}/live/D020001_one.m3u8`)).text();
  };

  const before = await playlistAt(70);
  expect(before).toContain("MEDIA-SEQUENCE:14\n#EXT-X-DISCONTINUITY-SEQUENCE:1\n");
  expect(before).toMatch(/clip.m4s\n#EXT-X-DISCONTINUITY\n.*\n.*@792\n/);
  expect(await playlistAt(80)).toContain("MEDIA-SEQUENCE:16\n#EXT-X-DISCONTINUITY-SEQUENCE:2\n");
});
