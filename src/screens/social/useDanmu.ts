import { useRef, useState } from "react";
import type { BarrageHandle } from "@/components/conversation";

/** The reference for a `Barrage`, and its switch. */
export function useDanmu() {
  const barrage = useRef<BarrageHandle>(null);
  const [on, setOn] = useState(true);

  const toggle = () => {
    setOn(!on);
    if (on) barrage.current?.disable();
    else barrage.current?.enable();
  };

  return { barrage, on, toggle, show: (text: string) => barrage.current?.createNewBarrage(text) };
}
