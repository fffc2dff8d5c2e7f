import { space, windowWidth } from "@/common";
import { EmptyTip } from "@/components";

/** Within the page's margins and a card's padding of `space.m`. */
export const CARD_CHART_WIDTH = windowWidth - 2 * (space.l + space.m);

/** Stands in the place of a chart that has no points. */
export const NoChartData = () => <EmptyTip icon="ChartNoData" iconSize={80} subTip="图表暂时无数据显示" />;
