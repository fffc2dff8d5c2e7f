import { Constants } from "@/common";
import { Picture } from "@/components";

/** Tells a control function from one that collects. */
export function KindIcon({ type, size, dimmed }: { type: number; size: number; dimmed?: boolean }) {
  const name = type === Constants.CONTROL_SENSOR ? "IconControl" : "IconCollection";
  return <Picture name={name} size={size} tint={dimmed ? "textTip" : "textMain"} />;
}
