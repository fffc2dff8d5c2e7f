import { Constants, useThemeMode } from "@/common";

const { TASK_STATUS_PENDING: PENDING, TASK_STATUS_FINISH: FINISH, TASK_STATUS_CANCEL: CANCEL } = Constants;

const INKS: Record<"light" | "dark", Partial<Record<number, string>>> = {
  light: { [PENDING]: "#52730A", [FINISH]: "#006E9E", [CANCEL]: "#C0390C" },
  dark: { [PENDING]: Constants.TASK_STATUS_COLOR[PENDING], [FINISH]: "#4FC3F7", [CANCEL]: "#FF8F6B" },
};

/** The style of a text in a status's colour, in a shade that can be read. A delayed task has none. */
export function useStatusInk(status = 0) {
  const color = INKS[useThemeMode()][status];
  return color ? { color } : undefined;
}
