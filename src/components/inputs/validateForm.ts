import { rowsOf } from "@/common/utils/values";
import type { FormFieldRecord } from "@/records/form";

function matches(value: string, expression?: string | null): boolean {
  try {
    return new RegExp(expression ?? "").test(value);
  } catch {
    // The user cannot mend the server's broken expression, so it must not keep them from saving.
    return true;
  }
}

function faultOf({ name, required, value, validation }: FormFieldRecord): string | undefined {
  if (!required) return undefined;
  if (!value) return `请设置${name}`;
  return matches(String(value), validation?.reg) ? undefined : `${name}不正确`;
}

/** What to tell the user about the first required field that is empty or wrong; nothing when the form may be saved. */
export const validateForm = (form: readonly FormFieldRecord[]): string | undefined =>
  rowsOf(form).map(faultOf).find(Boolean);
