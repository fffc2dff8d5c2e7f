import { NavigationServices, type ParamsOf } from "@/common";
import type { SensorConfigRecord } from "@/records";

/** Ends a form: the device's page saves, and the catalogue that led to a new function closes with the form. */
export function handBack({ mode, callback }: ParamsOf<"ZFeatureConfig">, config: SensorConfigRecord) {
  callback(config);
  NavigationServices.pop(mode === "ADD" ? 2 : 1);
}
