import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";

/**
 * For what a screen says or does by itself once an answer has come: the returned function hands it over, and `act` runs
 * as soon as nothing lies over the screen. Nothing that the user has opened there is covered or taken away.
 */
export function useWhenOnTop<Subject>(act: (subject: Subject) => unknown): (subject: Subject) => void {
  const onTop = useIsFocused();
  const [waiting, setWaiting] = useState<{ subject: Subject }>();
  const run = useEffectEvent(({ subject }: { subject: Subject }) => {
    setWaiting(undefined);
    act(subject);
  });
  useEffect(() => {
    if (waiting && onTop) run(waiting);
  }, [waiting, onTop]);
  return (subject) => setWaiting({ subject });
}
