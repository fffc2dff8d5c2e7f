import { type ComponentProps, useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { TOUCH, useScript } from "@/common";
import type { MessageBar } from "./MessageBar";

const fetchBar = async () => (await import("./MessageBar")).MessageBar;

/**
 * Takes the bar's room with the first messages, so that the page stands still while its code is fetched and it comes out.
 * If the code can't be fetched there is no bar, until the next messages come.
 */
export function LazyMessageBar(props: ComponentProps<typeof MessageBar>) {
  const { script: Bar, failed, retry } = useScript("the message bar", fetchBar, undefined);
  const onNewList = useEffectEvent((_serial: number) => retry());
  useEffect(() => onNewList(props.serial), [props.serial]);
  return !failed && <View style={{ height: TOUCH }}>{Bar && <Bar {...props} />}</View>;
}
