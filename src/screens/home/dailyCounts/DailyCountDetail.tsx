import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { rem, request, space, useFilter, useLoad, useParams } from "@/common";
import { FilterBar, FilterChoice, Page, ShadowBox } from "@/components";
import { Chart } from "@/components/chart";
import { CARD_PADDING, CardBody, CHART_WIDTH } from "../cards/CardBody";
import { CHART_HEIGHT, ChartTip } from "../cards/farm/ChartCard";
import {
  countCurve,
  type DailyCount,
  FARM_SHARES,
  FARM_VISITS,
  filledDays,
  MONTH,
  TRACE_VISITS,
  WEEK,
  YEAR,
} from "./dailyCounts";

const PERIODS = [
  { title: "近一周", value: WEEK },
  { title: "近一月", value: MONTH },
  { title: "近一年", value: YEAR },
];

export const TraceVisitStatDetail = () => <DailyCountDetail count={TRACE_VISITS} />;
export const FarmShareStatDetail = () => <DailyCountDetail count={FARM_SHARES} />;
export const FarmVisitStatDetail = () => <DailyCountDetail count={FARM_VISITS} />;

/** A count of one farm, day by day over a week, a month or a year. */
function DailyCountDetail({ count: { title, endpoint, field, route } }: { count: DailyCount }) {
  const { farmID } = useParams(route);
  const filter = useFilter({ cycle: MONTH });
  const { cycle } = filter.value;
  const load = useLoad(() => request(endpoint, { path: [farmID], query: { cycle } }), { query: filter });
  const spec = useMemo(
    () => ({ ...countCurve(title, filledDays(load.data, field, cycle)), tip: {} }),
    [title, load.data, field, cycle],
  );
  const loaded = !load.loading && !load.error;

  return (
    <Page title={title}>
      <FilterBar>
        <FilterChoice options={PERIODS} value={cycle} onChoose={(cycle) => filter.choose({ cycle })} />
      </FilterBar>
      <ShadowBox style={styles.card}>
        <ChartTip text="次数" />
        <CardBody load={load} isEmpty={!loaded} coverHeight={CHART_HEIGHT}>
          {loaded && <Chart spec={spec} width={CHART_WIDTH} height={rem(CHART_HEIGHT)} />}
        </CardBody>
      </ShadowBox>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, paddingHorizontal: CARD_PADDING, paddingVertical: space.s },
});
