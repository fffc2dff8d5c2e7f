import type { BoardChartRecord, BoardRecord, NewChartRecord } from "@/records";
import { seqOf, storedCharts } from "../board/charts";

/** The charts of a board while it is edited, in their stored order. */
export interface Draft {
  charts: BoardChartRecord[];
  /** Never goes down, so a new chart never takes the `seq` of a removed one. */
  lastSeq: number;
}

export function draftOf(board?: BoardRecord): Draft {
  const charts = board ? storedCharts(board) : [];
  return { charts, lastSeq: charts.reduce((last, chart) => Math.max(last, seqOf(chart)) + 1, 0) };
}

export function appended({ charts, lastSeq }: Draft, { type, config }: NewChartRecord): Draft {
  const seq = lastSeq + 1;
  return { charts: [...charts, { type, config, seq }], lastSeq: seq };
}

export const removed = (draft: Draft, chart: BoardChartRecord): Draft => ({
  ...draft,
  charts: draft.charts.filter((other) => other !== chart),
});

export const configured = (draft: Draft, chart: BoardChartRecord, change: BoardChartRecord["config"]): Draft => ({
  ...draft,
  charts: draft.charts.map((other) => (other === chart ? { ...chart, config: { ...chart.config, ...change } } : other)),
});
