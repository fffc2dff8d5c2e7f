import type { Endpoint } from "@/common";
import { silently } from "@/common";
import type { CardProps } from "../card";
import { useCardLoad } from "../loading/useCardLoad";

/** Loads one statistic of the card's farm. After a failure it has no data: old figures would pass for new ones. */
export function useFarmStat<Key extends Endpoint>(
  card: CardProps,
  endpoint: Key,
  queryNow?: () => Record<string, number>,
) {
  const load = useCardLoad(card, (get) => get(endpoint, { path: [card.farmID], query: queryNow?.() }), {
    live: "writes",
    onError: silently,
  });
  return { ...load, data: load.error ? undefined : load.data };
}
