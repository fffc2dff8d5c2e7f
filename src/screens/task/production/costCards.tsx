import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { Constants, type Load, rem, request, rowsOf, space, useLoad, useThemeMode, windowWidth } from "@/common";
import { LoadState, Section, ShadowBox } from "@/components";
import { Chart, type ChartSpec } from "@/components/chart";
import type { ProductionRecord } from "@/records";
import { type CostPoint, costLines, costPie } from "./costCharts";

const { INPUTS, MACHINE, WORKER_SALARY } = Constants.PROD_COST_TYPE;

interface CostProps {
  farmID: string | undefined;
  plan: ProductionRecord;
}

/** The costs of one type by day. */
function useDailyCosts({ farmID, plan }: CostProps, type: number) {
  return useLoad(async () => {
    const query = { start_time: plan.planting_time, end_time: plan.harvest_time, particle_size: 1, type };
    const answer = await request("getProductCostStat", { path: [farmID, plan.id], query });
    return { ...answer, data: rowsOf(answer.data).map((point): CostPoint => ({ ...point, type })) };
  });
}

/** When one of the three series fails the others are shown; with nothing to show it is a failure. */
export function CostLineChart({ freezePage, ...subject }: CostProps & { freezePage: (frozen: boolean) => void }) {
  // A load for each: one that the line has lost comes later by itself, or there would seem to be no such costs.
  const series = [
    useDailyCosts(subject, INPUTS),
    useDailyCosts(subject, WORKER_SALARY),
    useDailyCosts(subject, MACHINE),
  ];
  const costs: Load = {
    loading: series.some(({ loading }) => loading),
    error: series.find(({ error }) => error)?.error,
    reload: () => Promise.all(series.map(({ error, reload }) => error && reload())),
  };
  const [inputs, labour, machines] = series.map(({ data }) => data);
  const spec = useMemo(
    () => costLines([inputs, labour, machines].flatMap((points) => points ?? [])),
    [inputs, labour, machines],
  );
  return <CostCard title="开销成本统计" load={costs} spec={spec} height={205} onScrollLock={freezePage} />;
}

export function CostCircleChart({ farmID, plan }: CostProps) {
  const mode = useThemeMode();
  const shares = useLoad(() => request("getProductCostItemStat", { path: [farmID, plan.id] }));
  const spec = useMemo(() => costPie(rowsOf(shares.data), mode), [shares.data, mode]);
  return <CostCard title="开销类型统计" load={shares} spec={spec} height={146} />;
}

interface CostCardProps {
  title: string;
  load: Load;
  spec?: ChartSpec;
  height: number;
  onScrollLock?: (locked: boolean) => void;
}

const WIDTH = windowWidth - 2 * space.l - 2 * space.m;

function CostCard({ title, load, spec, height, onScrollLock }: CostCardProps) {
  return (
    <Section first title={title}>
      <ShadowBox style={styles.card}>
        <LoadState load={load} isEmpty={!spec} coverHeight={height} icon="ChartNoData" empty="暂无开销">
          {spec && <Chart spec={spec} width={WIDTH} height={rem(height)} onScrollLock={onScrollLock} />}
        </LoadState>
      </ShadowBox>
    </Section>
  );
}

const styles = StyleSheet.create({ card: { padding: space.m, marginBottom: space.s } });
