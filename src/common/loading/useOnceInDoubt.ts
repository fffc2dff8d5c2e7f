import { useEffect, useEffectEvent } from "react";
import type { ResultRecord } from "@/records";
import { silently } from "./useKeyedLoader";
import { useLoad } from "./useLoad";

/**
 * For what a screen was given, or finds in the store. That holds until a write fails: then the server is asked, unseen,
 * and `takeOver` hears what holds now.
 */
export function useOnceInDoubt<Data>(
  ask: () => Promise<ResultRecord<Data>>,
  takeOver: (newest: Data) => void,
  { enabled = true } = {},
): void {
  const { data } = useLoad(ask, { onFirstUse: true, live: "writes", onError: silently, enabled });
  const hear = useEffectEvent(takeOver);
  useEffect(() => {
    if (data !== undefined) hear(data);
  }, [data]);
}
