import { useCallback } from "react";
import { Collected, Constants, useFilter, usePagedList, useParams } from "@/common";
import { FilterChoice, Page, PagedList } from "@/components";
import type { CollectDataRecord } from "@/records";
import { FilterHead } from "../FilterHead";
import { RECENT_PERIODS, recentSpan } from "../recentPeriods";
import { ImageItem } from "./ImageItem";

const PAGE_SIZE = 50;

export function DeviceImageList() {
  const { deviceInfo, period: firstPeriod } = useParams("DeviceImageList");
  const filter = useFilter({ period: firstPeriod ?? 0 });
  const records = usePagedList<CollectDataRecord>(
    (page_no) => Collected.history(deviceInfo, recentSpan(filter.value.period), { page_no, page_size: PAGE_SIZE }),
    { query: filter, keyOf: (record) => record[Constants.TIME] },
  );
  const renderItem = useCallback(
    (record: CollectDataRecord) => <ImageItem record={record} target={deviceInfo} />,
    [deviceInfo],
  );

  return (
    <Page title={deviceInfo.device_name}>
      <FilterHead>
        <FilterChoice
          options={RECENT_PERIODS}
          value={filter.value.period}
          onChoose={(period) => filter.choose({ period })}
        />
      </FilterHead>
      <PagedList key={filter.turn} list={records} cards pull={false} empty="暂无图片" renderItem={renderItem} />
    </Page>
  );
}
