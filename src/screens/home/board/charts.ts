import { Constants, parseList } from "@/common";
import type { BoardChartRecord, BoardRecord, NewChartRecord } from "@/records";

const { TODAY_TASK, PRODUCTION } = Constants.CHART_TYPE;

export interface Card {
  identity: string;
  chart: BoardChartRecord;
}

const isChart = (item: unknown): item is BoardChartRecord => typeof item === "object" && item !== null;
const leads = ({ type }: BoardChartRecord) => type === TODAY_TASK || type === PRODUCTION;

/** A missing or unreadable `seq` counts as 0. */
export const seqOf = (chart: BoardChartRecord) => Number(chart.seq) || 0;

export const boardName = (board: BoardRecord) => board.name || "未命名";

/** A board's charts in the order stored; none when they cannot be read. */
export const storedCharts = (board: BoardRecord) => parseList(board.chart_config, isChart);

/** A board's charts in the order shown: tasks and production as stored, then the others by `seq`. */
export function chartsOf(board: BoardRecord): BoardChartRecord[] {
  const charts = storedCharts(board);
  const others = charts.filter((chart) => !leads(chart));
  return [...charts.filter(leads), ...others.sort((a, b) => seqOf(a) - seqOf(b))];
}

/** The list with one more chart at its end. */
export function withChart(charts: BoardChartRecord[], { type, config }: NewChartRecord): BoardChartRecord[] {
  return [...charts, { type, config, seq: Math.max(0, ...charts.map(seqOf)) + 1 }];
}

/** One card for each chart that this version of the app knows. A card is built anew when its identity changes. */
export function cardsOf(board: BoardRecord): Card[] {
  const cards = chartsOf(board)
    .filter((chart) => Object.values<number>(Constants.CHART_TYPE).includes(chart.type))
    .map((stored) => {
      const chart = { ...stored, config: stored.config ?? {} };
      return { chart, identity: JSON.stringify([board.id, chart.seq, chart.type, chart.config]) };
    });
  return [...new Map(cards.map((card) => [card.identity, card])).values()];
}
