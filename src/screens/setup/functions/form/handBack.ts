import { NavigationServices, type ParamsOf } from "@/common";
import type { SensorConfigRecord } from "@/records";

/** The device's page saves. Only then does the form close, and with it the catalogue that led to a new function. */
export async function handBack(
  kind: "Node" | "Z",
  { mode, callback }: ParamsOf<"ZFeatureConfig">,
  config: SensorConfigRecord,
) {
  if ((await callback(config)) === false) return false;
  // By their names: a notification may have opened another screen above them meanwhile.
  if (mode === "ADD") NavigationServices.goBack(`${kind}FeatureList`);
  NavigationServices.goBack(`${kind}FeatureConfig`);
}
