import { Utils } from "@/common";

/** The day of a moment in epoch milliseconds, as the model's queries and stages write it. */
export const dayText = (time: number) => Utils.parseTime(new Date(time), "{y}-{m}-{d}");
