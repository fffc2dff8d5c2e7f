import { useState } from "react";
import type { SensorConfigRecord } from "@/records";
import { useSensorEntry } from "../useSensorEntry";
import { located, thresholdOf } from "./threshold";

/** The threshold of a form, always in line with what the catalogue says of its sensor. */
export function useThreshold(stored: SensorConfigRecord | undefined, functions: SensorConfigRecord[]) {
  const [draft, onChange] = useState(() => thresholdOf(stored?.threshold_config, functions));
  const { entry, loading } = useSensorEntry(draft?.sensor);
  const lookup = { dataTypes: entry && (entry.collection_file_type ?? []).map(Number), loading };
  return { threshold: draft && located(draft, lookup), lookup, functions, onChange };
}
