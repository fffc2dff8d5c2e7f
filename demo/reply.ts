/** Reaches the app as HTTP 200 with its own code and a message the app can show. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

export function refuse(code: number, message: string): never {
  throw new Refusal(code, message);
}

/** An answer that is sent as it stands, outside the API's envelope. */
export class Raw {
  constructor(
    readonly type: string,
    readonly content: Buffer | string,
    readonly status = 200,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** An answer that is sent piece by piece, for as long as the other side listens. */
export class Streamed extends Raw {
  constructor(
    type: string,
    readonly pieces: AsyncIterable<Buffer>,
  ) {
    super(type, "");
  }
}

export const JSON_TYPE = "application/json; charset=utf-8";

export const json = (value: unknown, status = 200) => new Raw(JSON_TYPE, JSON.stringify(value), status);

export const html = (text: string, status = 200) => new Raw("text/html; charset=utf-8", text, status);

/** Rows that can be cut without all of them being worked out; every array is one. */
export interface Rows<Row> {
  length: number;
  slice(start: number, end: number): Row[];
}

/** Cuts one page by `page_no` (from 0) and `page_size`; an empty list has one page. */
export function page<Row>(rows: Rows<Row>, query: URLSearchParams, usualSize = 20) {
  const number = Number(query.get("page_no") || 0);
  const size = Number(query.get("page_size") || usualSize);
  if (!(Number.isInteger(number) && number >= 0 && Number.isInteger(size) && size > 0)) refuse(400, "分页参数错误");
  return {
    data_list: rows.slice(number * size, (number + 1) * size),
    total_page: Math.max(1, Math.ceil(rows.length / size)),
    current_index: number,
  };
}
