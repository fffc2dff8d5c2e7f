/** The whole numbers from `first` to `last`, both included. */
export const range = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);

/** The ids of the users from `first` to `last`. */
export const userIds = (first: number, last: number) => range(first, last).map(String);

/** The items one after the other, starting again after the last. */
export const inTurn = <Item>(items: readonly Item[], index: number) =>
  items[((index % items.length) + items.length) % items.length] as Item;

/** A table of records by their id, in the order given. */
export const tableOf = <Row>(rows: Row[], idOf: (row: Row) => string) => new Map(rows.map((row) => [idOf(row), row]));

/** Stores a record at the head of its table, so that long lists show it without scrolling. */
export function putFirst<Row>(table: Map<string, Row>, id: string, row: Row): void {
  const others = [...table].filter(([otherId]) => otherId !== id);
  table.clear();
  for (const [key, value] of [[id, row] as const, ...others]) table.set(key, value);
}

export const round = (value: number, digits = 0) => Math.round(value * 10 ** digits) / 10 ** digits;

/** Puts an id into a list or takes it out; doing it twice changes nothing. */
export function setMember(ids: string[], id: string, member: boolean): void {
  if (member && !ids.includes(id)) ids.push(id);
  if (!member && ids.includes(id)) ids.splice(ids.indexOf(id), 1);
}
