/** 0 puts the shortest baking first, 1 the longest. */
export type SortType = 0 | 1;

/** By the start of their runs. Barns without one come last, as the server gave them. */
export function sortBarns<Barn>(
  barns: readonly Barn[],
  sortType: SortType,
  startOf: (barn: Barn) => number | null | undefined,
): Barn[] {
  const start = (barn: Barn) => Number(startOf(barn)) || 0;
  const baking = barns.filter(start).sort((a, b) => (sortType === 0 ? start(b) - start(a) : start(a) - start(b)));
  return [...baking, ...barns.filter((barn) => !start(barn))];
}
