/** What can be switched in each place of a page, in reading order; nothing where something harmless lies. */
export type Places = readonly (string | number | null | undefined)[];

export const samePlaces = (before: Places, after: Places) =>
  before.length === after.length && after.every((key, place) => key === before[place]);

/**
 * Whether a finger that aims by the old picture can meet a switch that it doesn't mean. The first ones can lie under
 * any finger, as can one that takes another's place; what is added at the end comes where nobody aims. When some have
 * gone, a page that was scrolled to its end moves back, and all that are left with it.
 */
export const surprises = (before: Places, after: Places) =>
  after.some((key, place) => {
    const mayLieAnywhere = before.length === 0 || after.length < before.length;
    return key != null && (mayLieAnywhere || (place < before.length && key !== before[place]));
  });
