import type { ServerMessage } from "@/platform/socket/frames";
import { asPayload, handlePushMessage } from "../push/handlePushMessage";
import { showNotice } from "../push/notices";
import { parseJson } from "../utils/values";

/** Turns a push that came over the socket into one app event and, when it carries an alert, one notice. */
export function handleServerPush(push: ServerMessage<"S20004">): void {
  if (!push.alert && !push.sms) return;
  const field = push.alert ? "alertParameter" : "sms";
  const parsed = parseJson(push[field]);
  if (parsed === undefined) console.log(`[socket]: ${field} json parase error`);

  const payload = asPayload(parsed);
  if (push.alert) showNotice(push.alert.trim(), payload);
  handlePushMessage(payload);
}
