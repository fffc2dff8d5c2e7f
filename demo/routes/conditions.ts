// What the lists of devices and of farms "by condition" share.
import type { Call } from "../route";
import type { Device } from "../world/devices";
import type { Farm } from "../world/farms";

/** `owner` asks for 0 followed, 1 own, 2 authorised or 3 both; without it, for everything the user has to do with. */
export function isRelatedAsAsked({ world, user, query }: Call, thing: Device | Farm) {
  const relation = world.relation(user, thing);
  const followed = relation === 0 && thing.followers.includes(user.user_id);
  const wanted = query.get("owner");
  if (wanted === "0") return followed;
  if (wanted === "3") return relation !== 0;
  return wanted ? wanted === String(relation) : relation !== 0 || followed;
}

const byName = new Intl.Collator("zh", { numeric: true }).compare;

/** `order_file` is 0 for time and 1 for name, `order_direct` 1 for descending. */
export function inAskedOrder<Row extends { create_at: number }>(
  rows: Row[],
  query: URLSearchParams,
  nameOf: (row: Row) => string | null,
) {
  if (query.get("order_file") === "0") rows.sort((a, b) => a.create_at - b.create_at);
  if (query.get("order_file") === "1") rows.sort((a, b) => byName(nameOf(a) ?? "", nameOf(b) ?? ""));
  return query.get("order_direct") === "1" ? rows.reverse() : rows;
}
