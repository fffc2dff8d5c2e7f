import type { ComponentType } from "react";
import { View } from "react-native";
import { useScript } from "@/common/loading/useScript";
import { LoadFailed } from "../states/LoadFailed";
import type { ChartProps } from "./spec";

let fetched: ComponentType<ChartProps> | undefined;

/** Fetches the code that draws charts; the browser starts without it. */
export async function loadCharts() {
  fetched = (await import("./AnyChart")).AnyChart;
  return fetched;
}

/** Draws a `ChartSpec`. */
export function Chart(props: ChartProps) {
  const { script: AnyChart, failed, retry } = useScript("the charts", loadCharts, fetched);
  return (
    <View style={{ width: props.width, height: props.height }}>
      {AnyChart ? <AnyChart {...props} /> : failed && <LoadFailed onRetry={retry} />}
    </View>
  );
}
