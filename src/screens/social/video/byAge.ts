import { DAY } from "@/common";
import type { ListSection } from "@/components";
import type { LiveVideoRecord } from "@/records";

/** The recordings of the last 24 hours, and the older ones. */
export function byAge(recordings: readonly LiveVideoRecord[]): ListSection<LiveVideoRecord>[] {
  const now = Date.now();
  const isRecent = ({ collect_time }: LiveVideoRecord) => now - Number(collect_time) * 1000 <= DAY;
  return [
    { title: "最新录像", rows: recordings.filter(isRecent) },
    { title: "历史录像", rows: recordings.filter((recording) => !isRecent(recording)) },
  ];
}
