import type { AppState, GuideTipFlags } from "@/store";

export type TipNumber = 1 | 2 | 3 | 4 | 5;

const TIPS: readonly TipNumber[] = [1, 2, 3, 4, 5];

type GuideState = Pick<AppState, "common" | "defaultFarm">;

/** The unseen tip that follows `current`, or the first without one. Nothing where the round ends. */
export function nextTip({ common, defaultFarm }: GuideState, current?: TipNumber): TipNumber | undefined {
  // The further tips explain controls of the home tab, and the last two are there only with a farm.
  if (current === 2 && common.initTabKey === "Discovery") return undefined;
  if (current === 3 && !defaultFarm.id) return undefined;

  const seen = common.modalTipShowedStatus;
  const after = current ?? (seen.tip1Showed ? 2 : 0);
  return TIPS.find((tip) => tip > after && !seen[`tip${tip}Showed`]);
}

/** The flags of a tip and of all before it. */
export const seenUpTo = (last: TipNumber): Partial<GuideTipFlags> =>
  Object.fromEntries(TIPS.filter((tip) => tip <= last).map((tip) => [`tip${tip}Showed`, true]));
