import { useMemo } from "react";
import { useObservable } from "../observable";
import { useLatest } from "../useLatest";
import { type FetchPage, PageLoader, type RowKey } from "./PageLoader";
import { type LoadOptions, useCover, useKeyedLoader } from "./useKeyedLoader";

interface PagedListOptions<Row> extends LoadOptions {
  keyOf: (row: Row) => RowKey;
}

/** Loads a list page by page, from the start whenever `query` changes. `PagedList` renders the result. */
export function usePagedList<Row>(fetchPage: FetchPage<Row>, { keyOf, ...options }: PagedListOptions<Row>) {
  const latestFetch = useLatest(fetchPage);
  const { loader, active, enabled, actions } = useKeyedLoader(
    (report) => new PageLoader((page_no) => latestFetch.current(page_no), keyOf, report),
    options,
  );
  const { rows, nextPage, totalPages, running, failure } = useObservable(loader.state);
  const loading = enabled && running !== undefined;
  useCover(loading && options.cover === true);

  // The same for all the list's life, so that rows which use them need not be rendered again.
  const changes = useMemo(
    () => ({
      loadMore: async () => active.current?.loadMore(),
      /** Asks again for what failed. */
      retry: async () => active.current?.retry(),
      /** Lays the patch over the row with that key. */
      update: (key: RowKey, patch: Partial<Row>) => active.current?.update(key, patch),
      /** Puts a row that the server has moved to the top there too, in place of the one with its key. */
      putFirst: (row: Row) => active.current?.putFirst(row),
      /** Shows a row that the server has just added after the loaded ones; a later page does not bring it twice. */
      putLast: (row: Row) => active.current?.putLast(row),
      /** Takes out rows that the server has deleted; the next page then skips none of the others. */
      remove: (...keys: RowKey[]) => active.current?.remove(keys),
      /** Like `remove`, for rows that stay in sight although a change has taken them out of the filter. */
      unlist: (...keys: RowKey[]) => active.current?.unlist(keys),
    }),
    [active],
  );

  return {
    rows,
    keyOf,
    loading,
    loadingMore: running === "more",
    refreshing: running === "refresh",
    /** The last page has arrived. */
    ended: nextPage >= totalPages,
    /** Why the last request failed. */
    error: failure?.text,
    ...actions,
    ...changes,
  };
}

export type PagedRows<Row> = ReturnType<typeof usePagedList<Row>>;
