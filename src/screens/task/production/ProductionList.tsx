import { useState } from "react";
import { navigate, request, usePagedList, useParams } from "@/common";
import { EmptyTip, PagedList, ThemeBackgroundContainer } from "@/components";
import { ListHead } from "../ListHead";
import { useOwnFarm } from "../useOwnFarm";
import { ProductionItem } from "./ProductionItem";

const ALL = 2;

const TABS = [
  {
    title: "全部",
    count: "production_count",
    is_collected: ALL,
    empty: { mainTip: "暂无排产计划", subTip: "可前往后台创建" },
  },
  { title: "进行中", count: "production_un_collected_count", is_collected: 0, empty: { mainTip: "暂无进行中排产" } },
  { title: "已收获", count: "production_collected_count", is_collected: 1, empty: { mainTip: "暂无已收获排产" } },
] as const;

/** The production plans of the farm whose card opened it. The tabs' counts are that card's. */
export function ProductionList() {
  const { type = 0, stat } = useParams("ProductionList");
  const farmID = useOwnFarm();
  const [tab, setTab] = useState(type + 1);
  const { is_collected, empty } = TABS[tab] ?? TABS[0];

  const plans = usePagedList(
    (page_no) => request("getProductList", { path: [farmID], query: { page_no, is_collected, page_size: 30 } }),
    { keyOf: (plan) => plan.id, query: is_collected },
  );

  const tabs = TABS.map(({ title, count }) => ({ title, subTitle: `(${stat[count] ?? 0})` }));
  return (
    <ThemeBackgroundContainer>
      <ListHead title="排产列表" tabs={tabs} initTabIndex={tab} onChange={setTab} />
      <PagedList
        list={plans}
        cards
        pull={false}
        empty={<EmptyTip icon="TaskEmpty" {...empty} />}
        renderItem={(plan) => (
          <ProductionItem
            plan={plan}
            collected={is_collected === ALL ? plan.is_collected : is_collected}
            onPress={() => navigate("ProductionDetail", { productionInfo: plan, farmID })}
          />
        )}
      />
    </ThemeBackgroundContainer>
  );
}
