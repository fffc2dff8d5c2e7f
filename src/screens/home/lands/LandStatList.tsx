import { useState } from "react";
import { request, usePagedList, useParams } from "@/common";
import { Page, PagedList, TabBar } from "@/components";
import { LandItem } from "./LandItem";
import { landCounts } from "./landCounts";

const fetchLands = (farmID: string, type: number, page_no: number) =>
  request("getLandStatList", { path: [farmID], query: { type, page_no, page_size: 20 } });

/** A farm's lands with what grows on them: all (type 1), in production (2) or idle (3). */
export function LandStatList() {
  const { type: firstType, stat, farmID } = useParams("LandStatList");
  const [type, setType] = useState<number>(firstType);
  const lands = usePagedList((page_no) => fetchLands(farmID, type, page_no), {
    query: type,
    keyOf: (land) => land.land_id,
  });

  const { all, inProduction, idle } = landCounts(stat);
  const tabs = [
    { title: "全部", subTitle: `(${all})` },
    { title: "排产中", subTitle: `(${inProduction})` },
    { title: "闲置中", subTitle: `(${idle})` },
  ];

  return (
    <Page title="地块统计">
      <TabBar tabs={tabs} initTabIndex={firstType - 1} onChange={(index) => setType(index + 1)} />
      <PagedList list={lands} cards pull={false} empty="暂无地块" renderItem={(land) => <LandItem land={land} />} />
    </Page>
  );
}
