/** The choice after a tap on `id`. When `limit` are chosen already, the one chosen last makes room. */
export function toggled<Id>(chosen: readonly Id[], id: Id, limit = Number.POSITIVE_INFINITY): Id[] {
  if (chosen.includes(id)) return chosen.filter((other) => other !== id);
  return limit < 1 ? [...chosen] : [...chosen.slice(0, limit - 1), id];
}
