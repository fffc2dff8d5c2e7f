import { useEffect, useMemo } from "react";
import { useAppEvent } from "../events";
import { toast } from "../feedback";
import { useLatest } from "../useLatest";

export interface LoadOptions {
  /** Everything the request depends on, compared by content. When it changes, loading starts afresh. */
  query?: unknown;
  /** Nothing is asked while this is false. */
  enabled?: boolean;
  /** Asked for by the first `reload`, such as that of `useWhenLoaded`, and not before. Until then it counts as loading. */
  onFirstUse?: boolean;
  /**
   * Pushes or writes change it: it is loaded again when a push may have been missed, or a write's answer.
   * "writes" is for the latter alone, so that a gap in the line takes no reader back to the first page.
   */
  live?: boolean | "writes";
  /** Tells the user of a failure; a toast unless given. */
  onError?: (text: string) => void;
}

/** The `onError` of a load whose failure is not worth a toast. */
export const silently = () => {};

interface Loader {
  /** A `quiet` one tells nobody of its failure. */
  reload(quiet?: boolean): Promise<void>;
  refresh(): Promise<void>;
  /** Asks again if the last request did not reach the server. */
  resume(): unknown;
  cancel(): void;
}

/**
 * One loader for each query. It is swapped while rendering, not in an effect,
 * so that not even one frame shows an older query's data under the newer one.
 */
export function useKeyedLoader<Kind extends Loader>(
  create: (report: (error: string) => void) => Kind,
  { query, enabled = true, onFirstUse = false, live, onError = toast }: LoadOptions,
) {
  const latestOnError = useLatest(onError);
  const report = (error: string) => latestOnError.current(error);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the query's content alone says when to start afresh
  const loader = useMemo(() => create(report), [JSON.stringify(query), enabled]);
  const active = useLatest(enabled ? loader : undefined);

  useEffect(() => {
    if (enabled && !onFirstUse) void loader.reload();
    return () => loader.cancel();
  }, [loader, enabled, onFirstUse]);

  // Nobody has asked for this, and its failure would hide that of the write.
  const catchUp = () => active.current?.reload(true);
  useAppEvent("connectionRestored", () => (live === true ? catchUp() : active.current?.resume()));
  useAppEvent("answerLost", () => live && catchUp());

  // A handler that awaited something may outlive its query: these reach the loader of the present one.
  const actions = useMemo(
    () => ({
      /** Asks again; what is shown stays until the answer is there. */
      reload: async () => active.current?.reload(),
      /** Like `reload`, for a pull: `refreshing` is true meanwhile. */
      refresh: async () => active.current?.refresh(),
    }),
    [active],
  );

  return { loader, active, enabled, actions };
}
