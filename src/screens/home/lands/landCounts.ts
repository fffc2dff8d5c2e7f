import { numberOf } from "@/common";
import type { LandStatRecord } from "@/records";

/** A missing count is 0, and without both of them no land is known to be idle. */
export function landCounts(stat?: LandStatRecord) {
  const all = numberOf(stat?.land_amount);
  const inProduction = numberOf(stat?.in_production_land);
  return {
    all: all ?? 0,
    inProduction: inProduction ?? 0,
    idle: all === null || inProduction === null ? 0 : all - inProduction,
  };
}
