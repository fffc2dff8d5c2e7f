import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { type Load, rem, request, rowsOf, space, toast, useLoad, useThemeMode, windowWidth } from "@/common";
import { LoadState, Section, ShadowBox } from "@/components";
import { Chart, type ChartSpec } from "@/components/chart";
import type { ProductionRecord, ResultRecord } from "@/records";
import { type CostPoint, costLines, costPie, DAILY_COST_TYPES } from "./costCharts";

interface CostProps {
  farmID: string | undefined;
  plan: ProductionRecord;
}

/** The three series as one list. When one fails the others are still shown; with nothing to show it is a failure. */
async function fetchDailyCosts({ farmID, plan }: CostProps): Promise<ResultRecord<CostPoint[]>> {
  const answers = await Promise.all(
    DAILY_COST_TYPES.map(async (type) => {
      const query = { start_time: plan.planting_time, end_time: plan.harvest_time, particle_size: 1, type };
      const answer = await request("getProductCostStat", { path: [farmID, plan.id], query });
      const points = answer.code === 200 ? rowsOf(answer.data) : [];
      return { ...answer, data: points.map((point) => ({ ...point, type })) };
    }),
  );
  const data = answers.flatMap((answer) => answer.data);
  const failure = answers.find(({ code }) => code !== 200);
  if (failure && data.length === 0) return failure;
  toast(failure?.msg);
  return { code: 200, data };
}

export function CostLineChart({ freezePage, ...subject }: CostProps & { freezePage: (frozen: boolean) => void }) {
  const costs = useLoad(() => fetchDailyCosts(subject));
  const spec = useMemo(() => costLines(costs.data ?? []), [costs.data]);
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
