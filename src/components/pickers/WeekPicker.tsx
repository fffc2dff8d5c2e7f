import { useState } from "react";
import { useParams } from "@/common/navigation";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useOverlay } from "../overlays/useOverlay";
import { TickRow } from "../rows/TickRow";

const DAYS = ["周一", "周二", "周三", "周四", "周五", "周六", "周日"];

export function WeekPicker() {
  const { init, callback } = useParams("WeekPicker");
  const { frame, leave, answer } = useOverlay();
  const [chosen, setChosen] = useState(() => DAYS.map((_, day) => init?.[day] === 1));

  const flip = (day: number) => setChosen((flags) => flags.map((flag, other) => (other === day ? !flag : flag)));

  return (
    <PopView {...frame} label="选择星期" light>
      <SheetHead onCancel={leave} onConfirm={() => answer(() => callback?.(chosen.map(Number)))} />
      {DAYS.map((name, day) => (
        <TickRow key={name} role="checkbox" label={name} checked={Boolean(chosen[day])} onPress={() => flip(day)} />
      ))}
    </PopView>
  );
}
