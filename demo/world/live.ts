import { range, tableOf, userIds } from "./lists";
import type { Setting } from "./setting";
import { DAY, HOUR } from "./time";

/** The one device that has a live room and recordings. */
export const LIVE_DEVICE = "D020001";

interface Recording {
  id: string;
  device_id: string;
  live_id: string;
  video_path: string;
  collect_time: number;
}

interface Danmu {
  video_time: number;
  content: string;
}

/** What is said in the room is stored with the newest recording. */
export const RUNNING_LIVE = "live-1";

const DANMU: Danmu[] = [
  { video_time: 1, content: "来了来了" },
  { video_time: 2, content: "长势真不错" },
  { video_time: 5, content: "这是什么品种？" },
  { video_time: 30, content: "什么时候可以采摘" },
];

/** Newest first; five are of the last 24 hours. */
export function seedRecordings(world: Setting): Map<string, Recording> {
  const recordings = range(1, 65).map((n) => ({
    id: `V${n}`,
    device_id: LIVE_DEVICE,
    live_id: `live-${n}`,
    video_path: world.media(`recording-V${n}.mp4`),
    collect_time: world.seededAt - (n <= 5 ? n * 4 * HOUR : (n - 5) * DAY + HOUR),
  }));
  return tableOf(recordings, ({ id }) => id);
}

/** By the id of their live. */
export const seedDanmu = (world: { recordings: Map<string, Recording> }) =>
  new Map([...world.recordings.values()].map(({ live_id }) => [live_id, [...DANMU]]));

/** The users who are in the room without a connection of their own. */
export const seedRoomGuests = () => userIds(10, 17);
