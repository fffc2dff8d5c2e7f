/** What can be switched in each place of a page, in reading order; nothing where something harmless lies. */
export type Places = readonly (string | number | null | undefined)[];

export const samePlaces = (before: Places, after: Places) =>
  before.length === after.length && after.every((key, place) => key === before[place]);

/**
 * Whether a finger that aims by the old picture can meet a switch that it doesn't mean. The first ones can lie under
 * any finger, as can one that takes another's place; what is added at the end comes where nobody aims.
 */
export const surprises = (before: Places, after: Places) =>
  after.some((key, place) => key != null && key !== before[place] && (before.length === 0 || place < before.length));
