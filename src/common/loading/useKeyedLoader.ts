import { useEffect, useMemo } from "react";
import { useAppEvent } from "../events";
import { hideLoading, showLoading, toast } from "../feedback";
import { useLatest } from "../useLatest";

export interface LoadOptions {
  /** Everything the request depends on, compared by content. When it changes, loading starts afresh. */
  query?: unknown;
  /** Nothing is asked while this is false. */
  enabled?: boolean;
  /** Asked for by the first `reload`, such as that of `useWhenLoaded`, and not before. Until then it counts as loading. */
  onFirstUse?: boolean;
  /**
   * When it catches up by itself. "writes": after a write that was refused or whose answer was lost. `true`: also after
   * a gap in the line, since a push may have been missed, or a whole night. `false`: never, for what no write changes and
   * what costs the service much. Unless given it is "writes", and `false` with `onFirstUse`.
   */
  live?: boolean | "writes";
  /** The busy indicator covers the screen while the user waits for it, for three seconds at most. */
  cover?: boolean;
  /** Tells the user of a failure; a toast unless given. */
  onError?: (text: string) => void;
}

/** The `onError` of a load whose failure is not worth a toast. */
export const silently = () => {};

interface Loader {
  reload(): Promise<void>;
  refresh(): Promise<void>;
  /** Asks again without a sign of it: what is shown stays, as does the reader's place, and no failure is told. */
  catchUp(): unknown;
  /** Asks again, likewise, if the last request did not reach the server. */
  resume(): unknown;
  cancel(): void;
}

/**
 * One loader for each query. It is swapped while rendering, not in an effect,
 * so that not even one frame shows an older query's data under the newer one.
 */
export function useKeyedLoader<Kind extends Loader>(
  create: (report: (error: string) => void) => Kind,
  { query, enabled = true, onFirstUse = false, live = onFirstUse ? false : "writes", onError = toast }: LoadOptions,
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

  useAppEvent("connectionRestored", () => (live === true ? active.current?.catchUp() : active.current?.resume()));
  useAppEvent("writeFailed", () => live && active.current?.catchUp());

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

/** A good line has answered by then. On a weak one the user goes on, or back, and what they see catches up. */
const LONGEST_COVER = 3000;

/** Covers the screen while `waiting` is true, but not for as long as a weak line may take. */
export function useCover(waiting: boolean): void {
  useEffect(() => {
    if (!waiting) return;
    let covered = true;
    const uncover = () => {
      if (covered) hideLoading();
      covered = false;
    };
    showLoading();
    const timer = setTimeout(uncover, LONGEST_COVER);
    return () => {
      clearTimeout(timer);
      uncover();
    };
  }, [waiting]);
}
