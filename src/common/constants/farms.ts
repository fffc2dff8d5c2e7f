// The `audit_status` of a farm.
export const AUDIT_UNCOMMITTED = 0;
export const AUDIT_WAIT = 1;
export const AUDIT_PASS = 2;
export const AUDIT_NOT_PASS = 3;

/** By `audit_status`. */
export const AUDIT_STATUS_STR: readonly string[] = ["未提交", "等待审核", "审核通过", "审核未通过"];

/** The colours that a land can be given. */
export const colorBar = [
  "#000000",
  "#7F7F7F",
  "#CCCCCC",
  "#FFFFFF",
  "#F1A2BF",
  "#EC64A2",
  "#EA3443",
  "#988A49",
  "#F8D474",
  "#E8EE70",
  "#92C41D",
  "#78CEB5",
  "#99D4FC",
  "#2AAEE6",
  "#3777D8",
  "#CBCCFC",
  "#BF6BF7",
  "#803399",
  "#360561",
  "#061862",
] as const;
