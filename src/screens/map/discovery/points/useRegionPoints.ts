import { useMemo } from "react";
import { request, silently, useLoad } from "@/common";
import { addPoints, NO_POINTS, type Points, pointsIn } from "./points";

/** A province, city or county; each `turn` loads it afresh. */
export interface ChosenRegion {
  id: string;
  turn: number;
}

/** The farms and devices of the chosen region, each kind as soon as it is there. Answers for another are dropped. */
export function useRegionPoints(region: ChosenRegion | undefined): Points {
  const options = { query: region, enabled: region !== undefined, onError: silently };
  const devices = useLoad(() => request("getDeviceInRegion", { path: [region?.id] }), options).data;
  const farms = useLoad(() => request("getFarmInRegion", { query: { region_id: region?.id } }), options).data;

  return useMemo(
    () => addPoints(NO_POINTS, [...pointsIn("device", devices), ...pointsIn("farm", farms)]),
    [devices, farms],
  );
}
