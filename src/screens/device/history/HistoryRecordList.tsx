import { useState } from "react";
import { Collected, daySpan, usePagedList } from "@/common";
import { Line, PagedList, SlideCalendar } from "@/components";
import type { CollectDataRecord, CollectTarget } from "@/records";
import { DataItem } from "./DataItem";

const PAGE_SIZE = 20;
const NO_TARGET: CollectTarget = { device_type: 0 };

/** Such as "2024/3/5": this screen writes no leading zeros. */
const dayText = (year: number, month: number, day: number) => `${year}/${month}/${day}`;

function today() {
  const now = new Date();
  return dayText(now.getFullYear(), now.getMonth() + 1, now.getDate());
}

/** What a device or a sensor collected on the day chosen above, newest first. */
export function HistoryRecordList({ target = NO_TARGET }: { target?: CollectTarget }) {
  const [day, setDay] = useState(today);
  const records = usePagedList<CollectDataRecord>(
    (page_no) => Collected.history(target, daySpan(day), { page_no, page_size: PAGE_SIZE }),
    // Records have no id. One that newer ones have pushed into the next page is known again by its content.
    { query: day, enabled: Boolean(target.device_type), keyOf: (record) => JSON.stringify(record) },
  );

  return (
    <>
      <SlideCalendar onChange={(...date) => setDay(dayText(...date))} />
      <Line />
      <PagedList
        key={day}
        list={records}
        cards
        pull={false}
        renderItem={(record) => <DataItem record={record} target={target} />}
      />
    </>
  );
}
