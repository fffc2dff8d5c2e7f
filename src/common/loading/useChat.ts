import { useObservable } from "../observable";
import { useLatest } from "../useLatest";
import { ChatLoader, type ChatShape, type FetchOlder } from "./ChatLoader";
import { type LoadOptions, useKeyedLoader } from "./useKeyedLoader";

/**
 * Holds a conversation, loads its history backwards by time and catches up after a gap;
 * `ChatList` renders the result.
 * With `enabled` false there is no history, and messages can still be added.
 */
export function useChat<Message>(
  fetchOlder: FetchOlder<Message>,
  { timeOf, keyOf, isSame, isUnsent, ...options }: ChatShape<Message> & LoadOptions,
) {
  const latestFetch = useLatest(fetchOlder);
  const { loader, enabled } = useKeyedLoader(
    (report) => new ChatLoader((before) => latestFetch.current(before), { timeOf, keyOf, isSame, isUnsent }, report),
    { ...options, live: true },
  );
  const { entries, loading, ended, error } = useObservable(loader.state);

  return {
    /** Oldest first. */
    entries,
    loading: enabled && loading,
    /** There is nothing older. */
    ended: !enabled || ended,
    /** Why the last request failed. */
    error,
    /** Asks for the page before the oldest message, also after a failure. */
    loadOlder: loader.loadOlder,
    /** Puts a sent or received message at the end; false when its key is known, and nothing changes. */
    add: loader.add,
    /** Lays the patch over the newest message that matches; false when none does. */
    updateNewest: loader.updateNewest,
    /** Takes out every message that matches. */
    remove: loader.remove,
  };
}

export type Chat<Message> = ReturnType<typeof useChat<Message>>;
