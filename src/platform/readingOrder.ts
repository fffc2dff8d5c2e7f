/** Phones' screen readers go by where things lie, not by their order. */
export const placeInDocument = (_box: unknown, _index: number) => {};
