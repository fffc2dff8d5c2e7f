import { useState } from "react";
import { Collected, Constants, usePagedList, wholeDays } from "@/common";
import { Line, PagedList } from "@/components";
import type { CollectDataRecord, CollectTarget } from "@/records";
import { MonthPicker } from "./MonthPicker";
import { VideoItem } from "./VideoItem";

const PAGE_SIZE = 10;

/** A camera's full-day films of the month chosen above. */
export function HistoryVideoList({ target: { device_id = "", device_type } }: { target: CollectTarget }) {
  const [chosen, setChosen] = useState(() => ({ year: new Date().getFullYear(), month: new Date().getMonth() + 1 }));
  const { year, month } = chosen;
  // Day 0 of the next month is the last of this one.
  const span = wholeDays(new Date(year, month - 1, 1), new Date(year, month, 0));
  const films = usePagedList<CollectDataRecord>(
    (page_no) => Collected.videos({ device_id, device_type }, span, { page_no, page_size: PAGE_SIZE }),
    { query: span, enabled: device_id !== "", keyOf: (film) => film[Constants.TIME] },
  );

  return (
    <>
      <MonthPicker value={chosen} onChange={setChosen} />
      <Line />
      <PagedList
        key={span.start_time}
        list={films}
        cards
        pull={false}
        renderItem={(film) => <VideoItem film={film} deviceType={device_type} />}
      />
    </>
  );
}
