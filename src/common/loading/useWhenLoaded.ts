import { useEffect, useEffectEvent, useState } from "react";
import { withLoading } from "../feedback";
import { useIsFocused } from "../navigation";
import type { Load } from "./useLoad";

/**
 * The handler of a press that needs what `load` brings, such as the items of a wheel. Until the load has succeeded,
 * a press asks again and acts only then, unless the user has left.
 */
export function useWhenLoaded(load: Load | undefined, act: () => unknown) {
  // `act` needs the data of the render after the answer, not that of the press.
  const [answers, setAnswers] = useState(0);
  const onTop = useIsFocused();
  const actIfLoaded = useEffectEvent(() => onTop && !load?.error && act());
  useEffect(() => void (answers > 0 && actIfLoaded()), [answers]);

  return async () => {
    if (!load?.error && !load?.loading) return act();
    await withLoading(load.reload());
    setAnswers((count) => count + 1);
  };
}
