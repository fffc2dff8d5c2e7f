import { Constants } from "@/common";
import type { TaskFeedbackRecord } from "@/records";

const TYPE_NAMES: Record<number, string> = {
  [Constants.TASK_FEEDBACK_TYPE.ORDINARY]: "普通反馈",
  [Constants.TASK_FEEDBACK_TYPE.FINISH]: "完成反馈",
};

export const typeText = ({ feedback_type = 0 }: TaskFeedbackRecord) => TYPE_NAMES[feedback_type];

/** "3人 x 8小时 x 20元/小时", without the hours or the wage where there are none. */
export const labourText = ({ staff_num, hour_num, pre_hour_price }: TaskFeedbackRecord) =>
  [`${staff_num ?? 0}人`, hour_num && `${hour_num}小时`, pre_hour_price && `${pre_hour_price}元/小时`]
    .filter(Boolean)
    .join(" x ");
