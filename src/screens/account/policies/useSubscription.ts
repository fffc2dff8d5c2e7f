import { useState } from "react";
import { isPlainId, message, parseList, request, useLoad } from "@/common";

async function fetchSubscribed() {
  const answer = await request("getPolicySubscribedRegions");
  return { ...answer, data: parseList(answer.data, isPlainId).map(String) };
}

/**
 * The ids of the subscribed provinces in the order in which they came in. The user's ticks are kept apart from the
 * server's list, so that a list which arrives late, or only at the second try, loses neither.
 */
export function useSubscription() {
  const stored = useLoad(fetchSubscribed, { onError: message });
  const [ticked, setTicked] = useState<string[]>([]);
  const [unticked, setUnticked] = useState<string[]>([]);

  const onSelect = (id: string, on: boolean) => {
    setTicked((ids) => (on ? [...ids, id] : ids.filter((other) => other !== id)));
    if (!on && stored.data) setUnticked((ids) => [...ids, id]);
  };

  const kept = stored.data?.filter((id) => !unticked.includes(id)) ?? [];
  return { stored, ids: [...new Set([...kept, ...ticked])], onSelect };
}
