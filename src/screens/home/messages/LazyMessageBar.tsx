import { type ComponentProps, useEffect, useEffectEvent } from "react";
import { useScript } from "@/common";
import type { MessageBar } from "./MessageBar";

const fetchBar = async () => (await import("./MessageBar")).MessageBar;

/** Fetches the bar's code with the first messages. If that fails there is no bar, until the next ones come. */
export function LazyMessageBar(props: ComponentProps<typeof MessageBar>) {
  const { script: Bar, retry } = useScript("the message bar", fetchBar, undefined);
  const onNewList = useEffectEvent((_serial: number) => retry());
  useEffect(() => onNewList(props.serial), [props.serial]);
  return Bar ? <Bar {...props} /> : null;
}
