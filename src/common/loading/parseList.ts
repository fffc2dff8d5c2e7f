import { parseJson } from "../utils/values";

const isText = (item: unknown): item is string => typeof item === "string" && item !== "";

/**
 * The items of a field that holds a list, the JSON text of a list, one plain text, or rubbish.
 * Only items that pass `isItem` are kept: non-empty texts, unless told otherwise.
 */
export function parseList(field: unknown): string[];
export function parseList<Item>(field: unknown, isItem: (item: unknown) => item is Item): Item[];
export function parseList(field: unknown, isItem: (item: unknown) => boolean = isText): unknown[] {
  return itemsOf(field).filter(isItem);
}

function itemsOf(field: unknown): unknown[] {
  if (Array.isArray(field)) return field;
  if (typeof field !== "string") return [];
  const text = field.trim();
  return text.startsWith("[") ? itemsOf(parseJson(text)) : [text];
}
