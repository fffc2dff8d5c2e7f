import { space, windowWidth } from "@/common";

/** Within the page's margins and a card's padding of `space.m`. */
export const CARD_CHART_WIDTH = windowWidth - 2 * (space.l + space.m);

/** What a `LoadState` shows for a chart without points. */
export const NO_CHART_DATA = { icon: "ChartNoData", empty: "图表暂时无数据显示" } as const;
