import { useState } from "react";
import { type Loaded, useAppEvent, useCover, useLoad } from "@/common";
import type { ControllerButtonRecord } from "@/records";
import { loadPanel, type Panel } from "./loadPanel";

type Buttons = ControllerButtonRecord[];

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

  return {
    panel,
    shown: panel.data ?? early,

    /** Shows the buttons as a write has left them, and loads the panel again: on a weak line that takes long. */
    changeButtons(change: (buttons: Buttons) => Buttons): Promise<void> {
      const changed = (before: Panel) => ({
        ...before,
        rawConfig: change(before.rawConfig),
        buttonsNotInGroup: change(before.buttonsNotInGroup),
      });
      setEarly((before) => before && changed(before));
      panel.update(changed);
      return panel.reload();
    },
  };
}
