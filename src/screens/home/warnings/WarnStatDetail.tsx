import { useFilter, usePagedList, useParams } from "@/common";
import { deviceName, EmptyTip, FilterBar, FilterChoice, Page, PagedList } from "@/components";
import { logOfDevice, logOfLand, ruleWarning } from "./logs";
import { WarnLogCard } from "./WarnLogCard";

/** The warnings of one land or device; the wheel offers the others of the chart that was tapped. */
export function WarnStatDetail() {
  const params = useParams("WarnStatDetail");
  const sources =
    params.type === "land"
      ? params.landList.map((land) => ({
          title: land.land_parcel_name || "未命名",
          log: logOfLand(land.land_parcel_id),
        }))
      : params.deviceList.map((device) => ({ title: deviceName(device), log: logOfDevice(device) }));
  // By position: two lands or devices may have the same name.
  const options = sources.map(({ title }, value) => ({ title, value }));
  const filter = useFilter({ index: params.selIndex });
  const { index } = filter.value;
  const entries = usePagedList(async (page_no) => (await sources[index]?.log(page_no)) ?? { code: 200 }, {
    query: filter,
    keyOf: (entry) => entry.id,
  });

  return (
    <Page title={params.type === "land" ? "地块预警次数统计" : "设备预警次数统计"}>
      <FilterBar>
        <FilterChoice options={options} value={index} onChoose={(index) => filter.choose({ index })} />
      </FilterBar>
      <PagedList
        list={entries}
        cards
        pull={false}
        empty={<EmptyTip icon="WarningEmpty" subTip="空" />}
        renderItem={(entry) => <WarnLogCard {...ruleWarning(entry)} />}
      />
    </Page>
  );
}
