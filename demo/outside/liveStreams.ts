// Every name under /live is the demo clip without end: as HTTP-FLV for browsers, and with ".m3u8" as HLS for phones.
import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { Raw, Streamed } from "../reply";
import { openRoute } from "../route";
import { inTurn, range } from "../world/lists";

const CLIP_MS = 75_000;
const PIECE_SECONDS = 5;
/** A player wants a little in hand before it starts. */
const HEAD_START_MS = 2000;

const FLV_HEADER = 13;
/** What a tag has before and after its content. */
const TAG_FRAME = 15;

const clipAs = (ending: string) => readFile(join(__dirname, `../media/clip.${ending}`));

function tagsOf(flv: Buffer) {
  const tags: Buffer[] = [];
  for (let start = FLV_HEADER; start < flv.length; ) {
    const end = start + TAG_FRAME + flv.readUIntBE(start + 1, 3);
    tags.push(flv.subarray(start, end));
    start = end;
  }
  return tags;
}

/** Sends each frame when it is due, with time stamps that go on growing from round to round. */
async function* endlessFlv() {
  const flv = await clipAs("flv");
  const [decoderSettings = Buffer.alloc(0), ...frames] = tagsOf(flv);
  yield Buffer.concat([flv.subarray(0, FLV_HEADER), decoderSettings]);

  const began = performance.now() - HEAD_START_MS;
  for (let round = 0; ; round++) {
    for (const frame of frames) {
      const time = round * CLIP_MS + frame.readUIntBE(4, 3);
      const tag = Buffer.from(frame);
      tag.writeUIntBE(time % 2 ** 24, 4, 3);
      tag.writeUInt8(time >>> 24, 7);
      await wait(Math.max(0, began + time - performance.now()), undefined, { ref: false });
      yield tag;
    }
  }
}

/** The three pieces of the clip that are due now. Time starts anew with each round, which players must be told. */
async function playlist(now: number) {
  const text = String(await clipAs("m3u8"));
  const pieces = text.match(/#EXTINF.*\n.*\n.*/g) ?? [];
  const first = Math.floor(now / PIECE_SECONDS) % 1_000_000;
  return [
    "#EXTM3U",
    "#EXT-X-VERSION:7",
    `#EXT-X-TARGETDURATION:${PIECE_SECONDS}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    `#EXT-X-DISCONTINUITY-SEQUENCE:${Math.ceil(first / pieces.length)}`,
    text.match(/#EXT-X-MAP.*/)?.[0],
    ...range(first, first + 2).map((n) => (n % pieces.length ? "" : "#EXT-X-DISCONTINUITY\n") + inTurn(pieces, n)),
    "",
  ].join("\n");
}

export const liveStreamRoutes = [
  openRoute("GET /live/clip.m4s", async () => new Raw("video/mp4", await clipAs("m4s"))),

  openRoute("GET /live/:name", async ({ params, now }) =>
    params.name.endsWith(".m3u8")
      ? new Raw("application/vnd.apple.mpegurl", await playlist(now))
      : new Streamed("video/x-flv", endlessFlv()),
  ),
];
