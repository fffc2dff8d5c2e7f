import type { BoardChartRecord, BoardRecord, NewChartRecord } from "@/records";
import { seqOf, storedCharts } from "../board/charts";

/** A board while it is edited. */
export interface Draft extends Pick<BoardRecord, "name" | "remark"> {
  /** In their stored order. */
  charts: BoardChartRecord[];
  /** Never goes down, so a new chart never takes the `seq` of a removed one. */
  lastSeq: number;
}

export function draftOf(board?: BoardRecord): Draft {
  const charts = board ? storedCharts(board) : [];
  const lastSeq = charts.reduce((last, chart) => Math.max(last, seqOf(chart)) + 1, 0);
  return { name: board?.name ?? "", remark: board?.remark ?? "", charts, lastSeq };
}

type Charts = Pick<Draft, "charts" | "lastSeq">;

export function appended({ charts, lastSeq }: Charts, { type, config }: NewChartRecord): Charts {
  const seq = lastSeq + 1;
  return { charts: [...charts, { type, config, seq }], lastSeq: seq };
}

export const removed = ({ charts, lastSeq }: Charts, chart: BoardChartRecord): Charts => ({
  charts: charts.filter((other) => other !== chart),
  lastSeq,
});

export const configured = ({ charts }: Charts, chart: BoardChartRecord, change: BoardChartRecord["config"]) => ({
  charts: charts.map((other) => (other === chart ? { ...chart, config: { ...chart.config, ...change } } : other)),
});
