import { refuse } from "./reply";

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** The fields of a JSON or form body. Any of them may be missing: the handler checks those it needs. */
export function fieldsOf<Fields>(body: unknown): Partial<Fields> {
  return isObject(body) ? (body as Partial<Fields>) : refuse(400, "请求内容错误");
}

/** A body that is a JSON list, of ids unless said otherwise. */
export function listOf<Item = string>(body: unknown): Item[] {
  return Array.isArray(body) ? body : refuse(400, "请求内容错误");
}

/** A query value that must be there. */
export function textIn(query: URLSearchParams, name: string): string {
  return query.get(name) || refuse(400, `缺少参数 ${name}`);
}

/** A query value that must be a number. */
export function numberIn(query: URLSearchParams, name: string): number {
  const value = Number(textIn(query, name));
  return Number.isFinite(value) ? value : refuse(400, `参数错误 ${name}`);
}

/** Whether a value passes an optional filter of the query: a missing or empty filter lets everything pass. */
export function passes(query: URLSearchParams, name: string, value: unknown): boolean {
  const wanted = query.get(name);
  return !wanted || wanted === String(value);
}

/** A comment or a letter. */
export function writtenText(text: unknown): string {
  if (typeof text !== "string" || text === "") refuse(400, "内容不能为空");
  return text.length <= 150 ? text : refuse(400, "内容不能超过150字");
}
