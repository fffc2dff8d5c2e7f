import type { DeviceRef } from "@/records";
import type { CardProps } from "../card";

/** The configuration of a device card. */
export type ChartDevice = CardProps["chartConfig"] & DeviceRef;

/** What a device card is given. */
export type DeviceCardProps = CardProps & { chartConfig: ChartDevice };

/** Whether a card's configuration names a device; a stored board may hold anything. */
export function namesDevice(card: CardProps): card is DeviceCardProps {
  const { device_id, device_type } = card.chartConfig;
  return Boolean(device_id) && typeof device_type === "number";
}
