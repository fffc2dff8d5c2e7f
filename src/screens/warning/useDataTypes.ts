import { useEffect, useEffectEvent, useRef } from "react";
import { read } from "@/common";
import type { ResultRecord } from "@/records";

/** Gives the data types, or nothing after a failure that the user has been told of. */
export type AskDataTypes = () => Promise<number[] | undefined>;

/**
 * The data types that a rule may watch. They are asked for at each need until some have come.
 * With `onOpened` they are also asked for at once, and it hears of them unless the user has left by then.
 */
export function useDataTypes(fetchTypes: () => Promise<ResultRecord<number[]>>, onOpened?: (types: number[]) => void) {
  const asked = useRef<ReturnType<AskDataTypes>>(undefined);

  const ask: AskDataTypes = () => {
    asked.current ??= read(fetchTypes(), { cover: false }).then((answer) => {
      const types = answer ? (answer.data ?? []) : undefined;
      if (!types?.length) asked.current = undefined;
      return types;
    });
    return asked.current;
  };

  const open = useEffectEvent(async (editor: { closed: boolean }) => {
    const types = onOpened && (await ask());
    if (types && !editor.closed) onOpened?.(types);
  });
  useEffect(() => {
    const editor = { closed: false };
    void open(editor);
    return () => {
      editor.closed = true;
    };
  }, []);

  return ask;
}
