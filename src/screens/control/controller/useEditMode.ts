import { useState } from "react";
import { useTicks } from "@/common";
import type { ControllerButtonRecord } from "@/records";
import { outputOf } from "./buttons";

/** The mode in which a tap chooses a button instead of switching it. Every way out drops the choice. */
export function useEditMode(buttons: readonly ControllerButtonRecord[]) {
  const [on, setOn] = useState(false);
  const ticks = useTicks({ rows: buttons, keyOf: outputOf }, { query: on });
  return { on, ticks, toggle: () => setOn((before) => !before), end: () => setOn(false) };
}

export type EditMode = ReturnType<typeof useEditMode>;
