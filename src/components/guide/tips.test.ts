import { expect, test } from "vitest";
import { store, type TabName } from "@/store";
import { nextTip, seenUpTo, type TipNumber } from "./tips";

test.each<[string, TabName, farm: string | undefined, seen: TipNumber | undefined, round: TipNumber[]]>([
  ["a newcomer on the map sees the two tabs", "Discovery", undefined, undefined, [1, 2]],
  ["on the home tab they then see their own page", "Discovery", undefined, 2, [3]],
  ["with their first farm come its two controls", "Discovery", "F1", 3, [4, 5]],
  ["a farmer sees all five in one round", "TabHome", "F1", undefined, [1, 2, 3, 4, 5]],
  ["nothing shows a second time", "TabHome", "F1", 5, []],
])("%s", (_, initTabKey, id, seen, expected) => {
  const { common } = store.getState();
  const modalTipShowedStatus = { ...common.modalTipShowedStatus, ...(seen && seenUpTo(seen)) };
  const state = { common: { ...common, initTabKey, modalTipShowedStatus }, defaultFarm: { id } };

  const round: TipNumber[] = [];
  for (let tip = nextTip(state); tip; tip = nextTip(state, tip)) round.push(tip);
  expect(round).toEqual(expected);
});
