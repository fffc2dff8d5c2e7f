// Lays what one user has changed over what others have made of the same record meanwhile.

type Fields = Record<string, unknown>;

/** What tells the rows of a list apart. Rows with none of these are known by their content. */
const KEYS = ["id", "device_id", "user_id", "type_represent", "data_type", "order_value"];

const isFields = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);
const isRows = (value: unknown): value is Fields[] => Array.isArray(value) && value.every(isFields);
const isTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((item) => typeof item === "string");
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
const keyOf = (row: Fields) => KEYS.map((name) => row[name]).find((key) => key !== undefined && key !== null);

/** Whether `stored` says all that `sent` does. The server adds fields of its own, such as the id of a new row. */
function holds(stored: unknown, sent: unknown): boolean {
  if (sent === undefined || sent === null) return true;
  if (isFields(sent)) return isFields(stored) && Object.keys(sent).every((name) => holds(stored[name], sent[name]));
  if (!Array.isArray(sent)) return String(stored) === String(sent);
  return Array.isArray(stored) && stored.length === sent.length && sent.every((one, at) => holds(stored[at], one));
}

function isRow(later: Fields, earlier: Fields): boolean {
  const keys = [keyOf(later), keyOf(earlier)];
  return keys.includes(undefined) ? holds(later, earlier) : String(keys[0]) === String(keys[1]);
}

/** For each row its place in the list that was there before, or -1 for a new one. */
function originsOf(rows: Fields[], before: Fields[]): number[] {
  const free = new Set(before.keys());
  const take = (place = -1) => (free.delete(place) ? place : -1);
  const found = rows.map((row) => take([...free].find((place) => isRow(row, before[place] ?? {}))));
  if (rows.length !== before.length) return found;
  // Nothing came or went, so what is known by its content alone was changed in its place.
  return found.map((place, at) => (place < 0 && keyOf(rows[at] ?? {}) === undefined ? take(at) : place));
}

function mergeRows(before: Fields[], after: Fields[], newest: Fields[]): Fields[] {
  const [own, others] = [originsOf(after, before), originsOf(newest, before)];

  const kept = newest.flatMap((row, at) => {
    const origin = others[at] ?? -1;
    const place =
      origin < 0 ? after.findIndex((one, index) => own[index] === -1 && isRow(row, one)) : own.indexOf(origin);
    const changed = after[place];
    if (changed) return [merge(before[origin], changed, row)];
    return origin < 0 ? [row] : [];
  });

  const added = after.filter((row, at) => {
    const origin = own[at] ?? -1;
    if (origin < 0) return !newest.some((one, index) => others[index] === -1 && isRow(one, row));
    // Deleted by somebody else: it stays so unless this user has worked on it.
    return !others.includes(origin) && !isSame(before[origin], row);
  });

  return [...kept, ...added];
}

const asRows = (texts: string[]) => texts.map((id) => ({ id }));

function merge<Value>(before: Value | undefined, after: Value, newest: Value): Value;
function merge(before: unknown, after: unknown, newest: unknown): unknown {
  if (isSame(before, after)) return newest;
  if (isSame(before, newest)) return after;
  if (Array.isArray(after)) {
    const [old, now] = [before ?? [], newest ?? []];
    if (isRows(old) && isRows(after) && isRows(now)) return mergeRows(old, after, now);
    if (isTexts(old) && isTexts(after) && isTexts(now))
      return mergeRows(asRows(old), asRows(after), asRows(now)).map(({ id }) => id);
  }
  if (!isFields(after) || !isFields(newest)) return after;
  const origin = isFields(before) ? before : {};
  const names = Object.keys({ ...newest, ...after });
  return Object.fromEntries(names.map((name) => [name, merge(origin[name], after[name], newest[name])]));
}

/**
 * What `newest` becomes by the changes that led from `before` to `after`. Whatever these have not touched stays as it is
 * in `newest`, and so do the records and texts that somebody else has added to a list, changed or deleted.
 */
export const mergeChanges = merge;
