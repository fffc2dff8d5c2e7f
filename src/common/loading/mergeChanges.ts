// Lays what one user has changed over what others have made of the same record meanwhile.

type Fields = Record<string, unknown>;

/**
 * Fields that mean something only together, so they come from one phone: of two halves, an alarm's interval could be
 * empty and a pump run longer than its turn.
 */
const TOGETHER = [
  ["set_min_range", "set_max_range"],
  ["min_value", "max_value"],
  ["effect_start_hour", "effect_end_hour"],
  ["start_month", "end_month"],
  ["hour", "minute"],
  ["device_id", "device_type", "device_name"],
  ["control_model", "open_pin", "close_pin"],
  ["start_time", "end_time", "interval", "duration"],
  ["type", "on_time_control", "time_config", "threshold_config"],
  ["start_hour", "start_minute", "end_hour", "end_minute", "interval_time", "last_time"],
  ["sensor_name", "sensor_version", "represent_key", "protocol_location", "control", "threshold_value"],
];

/** What tells the rows of a list apart. A text is its own key, and rows with none of these are known by their content. */
const KEYS = ["id", "device_id", "user_id", "type_represent", "data_type", "order_value"];

const isFields = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);
const isRows = (value: unknown): value is unknown[] =>
  Array.isArray(value) && value.every((row) => isFields(row) || typeof row === "string");

/** The server has its own order of fields, and leaves out empty ones. */
const textOf = (value: unknown) =>
  JSON.stringify(value ?? null, (_, part) => {
    if (!isFields(part)) return part;
    const names = Object.keys(part).sort();
    return Object.fromEntries(names.map((name) => [name, part[name] ?? undefined]));
  });
const isSame = (one: unknown, other: unknown) => one === other || textOf(one) === textOf(other);

const keyOf = (row: unknown) => (isFields(row) ? KEYS.map((name) => row[name]).find((key) => key != null) : row);

/** Rows may be equal, such as two new stages or a device that is listed twice, so these are numbered. */
function namesOf(rows: unknown[]): string[] {
  const names = rows.map((row) => String(keyOf(row) ?? textOf(row)));
  return names.map((name, at) => `${name} ${names.slice(0, at).filter((other) => other === name).length}`);
}

type Named = Map<string, unknown>;

/** The rows by their names in earlier lists. Where none came or went, one without a key was changed in its place. */
function byName(rows: unknown[], ...earlier: Named[]): Named {
  const known = new Map(
    earlier.flatMap((list) => {
      const names = [...list.keys()];
      return namesOf([...list.values()]).map((name, at) => [name, names[at]] as const);
    }),
  );
  const ownNames = namesOf(rows);
  const names = ownNames.map((name) => known.get(name));
  const places = [...(earlier.find((list) => list.size === rows.length) ?? [])];
  const nameAt = (at: number) => {
    const [name, row] = places[at] ?? [];
    return keyOf(row) === undefined && !names.includes(name) ? name : undefined;
  };
  return new Map(ownNames.map((name, at) => [names[at] ?? nameAt(at) ?? name, rows[at]]));
}

/** The others' order. A row that only the user has stays before the one that follows it. */
function inOrder(own: string[], others: string[]): string[] {
  const order = [...others];
  for (const [at, name] of own.entries()) {
    if (order.includes(name)) continue;
    const next = own.slice(at).find((later) => order.includes(later));
    order.splice(next === undefined ? order.length : order.indexOf(next), 0, name);
  }
  return order;
}

function mergeRows([before = [], sent = [], after = [], newest = []]: unknown[][]): unknown[] {
  const old = byName(before);
  const last = byName(sent, old);
  const [own, others] = [byName(after, last, old), byName(newest, old, last)];
  return inOrder([...own.keys()], [...others.keys()])
    .map((name) => merge(old.get(name), last.get(name), own.get(name), others.get(name)))
    .filter((row) => row !== undefined);
}

function merge(before: unknown, sent: unknown, after: unknown, newest: unknown): unknown {
  if (isSame(before, after) && isSame(sent, after)) return newest;
  if (isSame(before, newest) || isSame(sent, newest)) return after;

  const lists = [before ?? [], sent ?? [], after, newest ?? []];
  if (lists.every(isRows)) return mergeRows(lists);
  if (!isFields(after) || !isFields(newest)) return after;

  const [old, last] = [isFields(before) ? before : {}, isFields(sent) ? sent : {}];
  const isTouched = (name: string) => !isSame(old[name], after[name]) || !isSame(last[name], after[name]);
  const own = TOGETHER.filter((fields) => fields.some(isTouched)).flat();
  const fieldOf = (name: string) =>
    own.includes(name) ? after[name] : merge(old[name], last[name], after[name], newest[name]);
  return Object.fromEntries(Object.keys({ ...newest, ...after }).map((name) => [name, fieldOf(name)]));
}

/**
 * What `newest` becomes by the changes that led from `before` to `after`. Whatever these have not touched stays as it is
 * in `newest`, and so do the records and texts that somebody else has added to a list, changed or deleted.
 * `sent` was saved on the way, but nobody knows whether it has arrived: found in `newest`, it is the user's own.
 */
export const mergeChanges = <Value>(before: Value, after: Value, newest: Value, sent = before) =>
  merge(before, sent, after, newest) as Value;
