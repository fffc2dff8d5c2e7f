import { editStack } from "./container";
import { keysInSight } from "./stack";

function placeNow(): string[] {
  let keys: string[] = [];
  // An edit that changes nothing: only the router knows both the newest routes and which of them are overlays.
  editStack((routes, table) => {
    keys = keysInSight(routes, table);
    return undefined;
  });
  return keys;
}

/**
 * For whatever opens, asks, alerts or moves a map after a wait. Such a wait either holds the users under the busy cover
 * (`withLoading`, and so `write` and `read`), or it marks the place first, and what they have asked for opens only while
 * they are still there: on the same card or tab, with nothing over it that was not there before.
 */
export function markPlace(): () => boolean {
  const [card, ...above] = placeNow();
  return () => {
    const [cardNow, ...aboveNow] = placeNow();
    // Before the first screen is ready there is nowhere to go.
    if (card === undefined) return true;
    return cardNow === card && aboveNow.every((key) => above.includes(key));
  };
}
