// What the list and the room show of a channel's messages.
import { parseJson, Utils } from "@/common";
import type { ChannelMessageContent, ChannelRecord } from "@/records";

/** Undefined for what is no JSON object. Any member may have sent it, so an inner `content` that is no text is empty. */
function parse(text: string | null | undefined): { type: unknown; content: string } | undefined {
  const parsed = parseJson(text);
  if (typeof parsed !== "object" || parsed === null || Array.isArray(parsed)) return undefined;
  const { type, content } = parsed as Record<string, unknown>;
  return { type, content: typeof content === "string" ? content : "" };
}

/** In the room, everything that is no picture is a text. */
export function contentOf(text: string | null | undefined): ChannelMessageContent {
  const parsed = parse(text);
  if (!parsed) return { type: "text", content: typeof text === "string" ? text : "" };
  return { type: parsed.type === "image" && parsed.content ? "image" : "text", content: parsed.content };
}

export function previewOf({ content, nick_name }: ChannelRecord): string {
  if (!content) return "频道很安静，没有人说话~";
  const parsed = parse(content);
  const words = parsed?.type === "text" ? parsed.content : "";
  return `${nick_name ?? ""}: ${parsed?.type === "image" ? "[图片]" : words}`;
}

/** How long ago the last message came; of an older one only the date. */
export function lastTimeOf({ send_time }: ChannelRecord): string {
  const text = Utils.getRelativeDateStr(Number(send_time) * 1000);
  return text.includes("/") ? text.replace(/ .*/, "") : text;
}

/** In seconds. */
const PAUSE = 180;

/** What stands above a message that follows a pause, or follows nothing; else it is empty. */
export function timeLabel(sendTime?: number | null, lastSendTime?: number | null): string {
  if (!sendTime || (lastSendTime && sendTime - lastSendTime <= PAUSE)) return "";
  const { timeStr, fullDateWithoutSecond } = Utils.formatDate(new Date(sendTime * 1000), "-");
  return sendTime * 1000 < new Date().setHours(0, 0, 0, 0) ? fullDateWithoutSecond : timeStr;
}
