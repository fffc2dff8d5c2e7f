import { toast } from "@/common";
import type { SensorConfigRecord } from "@/records";

/** What has become of a function in a newer list. When somebody else has removed it, the user is told. */
export function findFunction(functions: SensorConfigRecord[], wanted: SensorConfigRecord) {
  const found = functions.find((one) => one === wanted || (Boolean(one.id) && one.id === wanted.id));
  if (!found) toast("该功能已不存在");
  return found;
}
