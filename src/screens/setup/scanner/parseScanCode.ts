import { parseJson, plainFieldsOf, Utils } from "@/common";
import type { ScannedDeviceRecord, UserCardRecord } from "@/records";

type ConsoleLoginCode = { kind: "consoleLogin"; token: string };
type UserCardCode = { kind: "userCard"; card: UserCardRecord };
type DeviceLabelCode = { kind: "deviceLabel"; label: ScannedDeviceRecord };

/** "unreadable" looks like one of our codes, but its content is broken or cannot be trusted. */
type ScanCode = ConsoleLoginCode | UserCardCode | DeviceLabelCode | { kind: "unknown" | "unreadable" };

const CONSOLE_PREFIX = /^tavro_/i;
const CARD_PREFIX = /^kolmira:\/\/owner_info/i;
const LINE_END = /[\n\r\u2028\u2029]/;
const LONGEST_ID = 128;

/** Anybody can print a code, and its id becomes a segment of a request's path. */
const isPlainId = (id: unknown): id is string | number =>
  typeof id === "number" || (typeof id === "string" && id.length <= LONGEST_ID && !/[/\\?#%]|^\.{0,2}$/.test(id));

const fieldsIn = (json: string) => parseJson(json) as Record<string, unknown> | null | undefined;

/** Of a card only these two fields count: a phone number on it would vouch for whoever has printed it. */
function parseCard(json: string): ScanCode {
  const { user_id, nick_name } = plainFieldsOf(fieldsIn(json)) as Partial<UserCardRecord>;
  return isPlainId(user_id) ? { kind: "userCard", card: { user_id, nick_name } } : { kind: "unreadable" };
}

function parseLabel(json: string): ScanCode {
  const label = fieldsIn(json);
  if (!label) return { kind: "unreadable" };
  const { device_id, device_type: written } = label;
  if (Utils.isEmpty(device_id)) return { kind: "unknown" };
  const type = typeof written === "string" && /^\s*\d+\s*$/.test(written) ? Number(written) : written;
  if (!isPlainId(device_id) || !Number.isSafeInteger(type)) return { kind: "unreadable" };
  const device = { device_id: String(device_id), device_type: Number(type) };
  return { kind: "deviceLabel", label: { ...plainFieldsOf(label), ...device } };
}

/** What the text of a QR code is. The first kind that fits decides: a card ends in JSON just as a label does. */
export function parseScanCode(text: string): ScanCode {
  if (CONSOLE_PREFIX.test(text)) return { kind: "consoleLogin", token: text };
  if (CARD_PREFIX.test(text)) return parseCard(text.replace(CARD_PREFIX, ""));
  const lastLine = text.split(LINE_END).pop() ?? "";
  const start = lastLine.indexOf("{");
  return start >= 0 && lastLine.endsWith("}") ? parseLabel(lastLine.slice(start)) : { kind: "unknown" };
}
