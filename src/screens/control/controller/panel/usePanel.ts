import { useState } from "react";
import { type Loaded, useAppEvent, useCover, useLoad } from "@/common";
import { loadPanel, type Panel } from "./loadPanel";

/** The load of a controller's panel, and what is `shown` of it: the bare buttons while only their folders are late. */
export function usePanel(deviceID: string) {
  const [early, setEarly] = useState<Panel>();
  const panel: Loaded<Panel> = useLoad(() => loadPanel(deviceID, panel.data, setEarly), {
    query: deviceID,
    live: true,
  });
  // Not until the answer is there: on a weak line nobody could stop a pump for as long.
  useCover(panel.loading && panel.data !== undefined);
  useAppEvent("refreshControllerDetail", panel.reload);
  return { panel, shown: panel.data ?? early };
}
