import type { ComponentProps } from "react";
import { rem, space, Utils, windowWidth } from "@/common";
import { LoadState } from "@/components";

/** Between the edge of a card and what it shows. */
export const CARD_PADDING = space.l;
/** The room within a card's margins and padding. */
export const CHART_WIDTH = windowWidth - 2 * rem(16) - 2 * CARD_PADDING;
/** Of a card that shows two counts and no chart. */
export const COUNTS_HEIGHT = 88;
export const DEVICE_PHOTO_HEIGHT = 162;

/** Of a device's latest values, with the photo that only some devices take. */
export const latestHeight = (deviceType: number) =>
  86 + (Utils.isDeviceHasCamera(deviceType) ? DEVICE_PHOTO_HEIGHT + space.s : 0);

/** The load state of a data card: they all say the same when there is nothing to show. */
export function CardBody<Data>(props: ComponentProps<typeof LoadState<Data>>) {
  return <LoadState size="card" icon="ChartNoData" empty="图表暂时无数据显示" {...props} />;
}
