import { useRef, useState } from "react";
import type { ResultRecord } from "@/records";
import { toast } from "../feedback";
import { useLatest } from "../useLatest";

interface SwitchHandlers<Value> {
  save: (value: Value) => Promise<ResultRecord>;
  /** The server took the value: write it to where `saved` comes from. */
  onSaved: (value: Value) => void;
}

/**
 * A switch that moves at once and returns to `saved`, with a toast, when the server refuses.
 * Requests never overlap, so they cannot overtake each other; of the taps made meanwhile only the last is sent.
 */
export function useOptimisticSwitch<Value = boolean>(saved: Value, handlers: SwitchHandlers<Value>) {
  const latest = useLatest({ saved, ...handlers });
  const wish = useRef<{ value: Value }>(undefined);
  const [shownWish, setShownWish] = useState<{ value: Value }>();

  const change = async (value: Value): Promise<void> => {
    const saving = wish.current !== undefined;
    wish.current = { value };
    setShownWish(wish.current);
    if (saving) return;

    try {
      let onServer = latest.current.saved;
      while (wish.current.value !== onServer) {
        const sent = wish.current.value;
        const { code, msg } = await latest.current.save(sent);
        if (code !== 200) return toast(msg);
        onServer = sent;
        latest.current.onSaved(sent);
      }
    } finally {
      wish.current = undefined;
      setShownWish(undefined);
    }
  };

  return [shownWish ? shownWish.value : saved, change, shownWish !== undefined] as const;
}
