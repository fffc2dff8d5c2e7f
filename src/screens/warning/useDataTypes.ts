import { useEffect, useEffectEvent, useRef } from "react";
import { read, useWhenOnTop, withLoading } from "@/common";
import type { ResultRecord } from "@/records";

/** Gives the data types, or nothing after a failure that the user has been told of. */
export type AskDataTypes = () => Promise<number[] | undefined>;

/**
 * The data types that a rule may watch. They are asked for at each need until some have come.
 * With `onOpened` they are also asked for at once, and it hears of them when nothing lies over the editor.
 */
export function useDataTypes(fetchTypes: () => Promise<ResultRecord<number[]>>, onOpened?: (types: number[]) => void) {
  const asked = useRef<ReturnType<AskDataTypes>>(undefined);

  const ask = () => {
    asked.current ??= read(fetchTypes(), { cover: false }).then((answer) => {
      const types = answer ? (answer.data ?? []) : undefined;
      if (!types?.length) asked.current = undefined;
      return types;
    });
    return asked.current;
  };

  const tell = useWhenOnTop((types: number[]) => onOpened?.(types));
  const open = useEffectEvent(async () => {
    const types = onOpened && (await ask());
    if (types) tell(types);
  });
  useEffect(() => void open(), []);

  // Whoever presses "添加阈值" waits for the picker: else it would open over what they have begun to type.
  const askForPicker: AskDataTypes = () => withLoading(ask());
  return askForPicker;
}
