// Which days of a device's data may be shared. Days are texts such as "2023-05-07".
import { Constants, daysAfter, dayText } from "@/common";

export interface Period {
  begin: string;
  end: string;
}

/** How many days before today a range reaches; any other means today alone. */
const DAYS_BACK: Partial<Record<number, number>> = { [Constants.SHARE_ONE_WEEK]: 6, [Constants.SHARE_ONE_MONTH]: 29 };

/** The owner and authorised users may share everything; visitors what has been opened to them. */
export function limitsOf({ owner, openRange }: { owner: number; openRange?: number | null }, now = Date.now()) {
  const unlimited = owner === 1 || owner === 2 || openRange === Constants.SHARE_ALL;
  const daysBack = DAYS_BACK[openRange ?? Constants.SHARE_ONE_DAY] ?? 0;
  return {
    minDate: unlimited ? undefined : dayText(daysAfter(now, -daysBack)),
    maxDate: dayText(now),
  };
}

export const formatDateToShow = ({ begin, end }: Period) => (begin === end ? begin : `${begin} ~ ${end}`);
