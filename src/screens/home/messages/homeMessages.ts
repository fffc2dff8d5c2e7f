import { isPlainId, isWebAddress, openMessageCategory, openPolicy, parseJson, toast } from "@/common";
import type { HomeMessageRecord } from "@/records";

const POLICY = 14;

/** A policy notice names its policy in `extra`; one that cannot be read stays as it came. */
export function withPolicy(record: HomeMessageRecord): HomeMessageRecord {
  const policy = record.message_type === POLICY && parseJson(record.extra);
  if (!policy || typeof policy !== "object") return record;
  const { id, href, title }: { id?: unknown; href?: unknown; title?: unknown } = policy;
  return {
    ...record,
    id: isPlainId(id) ? String(id) : record.id,
    href: isWebAddress(href) ? href : undefined,
    message: typeof title === "string" ? title : record.message,
  };
}

/** Opens the list or the page that a message belongs to. */
export function openMessage({ id, href, message_type }: HomeMessageRecord) {
  if (message_type !== POLICY) openMessageCategory(message_type);
  else if (isWebAddress(href)) openPolicy({ id, href });
  else toast("这条政策暂时无法打开");
}
