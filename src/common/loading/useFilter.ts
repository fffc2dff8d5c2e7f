import { useState } from "react";

/**
 * What a user has searched for and chosen. Give the whole filter to a load as its `query`:
 * every choice then loads afresh, also the same one again, for who searches again wants a new answer.
 */
export function useFilter<Value extends object>(initial: Value) {
  const [state, setState] = useState({ value: initial, turn: 0 });
  return {
    ...state,
    /** Lays the change over what was chosen before. */
    choose: (change: Partial<Value>) =>
      setState(({ value, turn }) => ({ value: { ...value, ...change }, turn: turn + 1 })),
  };
}

export type Filter<Value extends object> = ReturnType<typeof useFilter<Value>>;
