/** The choice after a tap on `id`. When `limit` or more are chosen already, the one chosen last makes room. */
export function toggled<Id>(chosen: readonly Id[], id: Id, limit = Number.POSITIVE_INFINITY): Id[] {
  if (chosen.includes(id)) return chosen.filter((other) => other !== id);
  if (limit < 1) return [...chosen];
  return [...(chosen.length < limit ? chosen : chosen.slice(0, -1)), id];
}
