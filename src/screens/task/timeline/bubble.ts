import type { PictureKey } from "@/assets";
import { Constants, parseJson } from "@/common";
import type { TaskLogRecord } from "@/records";

const Action = Constants.TASK_ACTION_TYPE;

/** What a record of the timeline says. One that cannot be read says nothing. */
interface Bubble {
  text?: string;
  icon?: PictureKey;
  lines?: string[];
  picture?: string;
  feedbackID?: string;
}

/** Reads a JSON text; the answer gives each of its fields as a text, empty where there is none to show. */
function fieldsOf(json: string | undefined) {
  const fields = (parseJson(json) ?? {}) as Record<string, unknown>;
  return (name: string) => (["string", "number"].includes(typeof fields[name]) ? String(fields[name]) : "");
}

function messageBubble(content: string): Bubble {
  const message = fieldsOf(content);
  if (message("type") === "text") return { text: message("detail") };
  return message("type") === "image" ? { picture: message("detail") } : {};
}

export function bubbleOf({ action_type, operator_desc: text, extra_parameter }: TaskLogRecord): Bubble {
  const extra = fieldsOf(extra_parameter);
  const reason = `原因：${extra("reason")}`;
  switch (action_type) {
    case Action.MESSAGE:
      return messageBubble(extra("content"));
    case Action.DELAY:
      return { text, icon: "StatusDelay", lines: [`推迟天数：${extra("days")}`, reason] };
    case Action.CANCEL:
      return { text, icon: "StatusCancel", lines: [reason] };
    case Action.RECOVER:
      return { text, icon: "StatusPending", lines: [reason] };
    case Action.ADMIN_FEEDBACK:
      return { text, icon: "StatusPending", lines: [extra("content")] };
    case Action.FINISHED_FEEDBACK:
      return { text, icon: "StatusFinish", feedbackID: extra("feedback_id") };
    case Action.EMP_FEEDBACK:
      return { text, icon: "StatusPending", feedbackID: extra("feedback_id") };
    default:
      return { text, icon: "StatusPending" };
  }
}
