import { Validations } from "@/common";

/** What is wrong with two trimmed limits, of which one may be empty. */
export function limitsComplaint(max: string, min: string): string | undefined {
  if (!max && !min) return "必须填写至少一个临界值";
  if (max && !Validations.floatNumber(max)) return "最大值必须是数字";
  if (min && !Validations.floatNumber(min)) return "最小值必须是数字";
  if (!max || !min) return undefined;
  if (Number(min) > Number(max)) return "最小值不能大于最大值";
  if (Number(min) === Number(max)) return "两个临界值不能一样";
}

/** What is wrong with a trimmed difference. */
export function differenceComplaint(difference: string): string | undefined {
  if (!difference) return "阈值不能为空";
  if (!Validations.floatNumber(difference)) return "请填写正确的数值";
}
