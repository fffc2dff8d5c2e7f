import type { ResultRecord } from "@/records";
import { observable, useObservable } from "../observable";
import { useLatest } from "../useLatest";
import { LatestRequest, type Outcome } from "./LatestRequest";
import { type LoadOptions, useKeyedLoader } from "./useKeyedLoader";

type Running = "load" | "refresh";

function createLoader<Data>(load: () => Promise<ResultRecord<Data>>, report: (error: string) => void) {
  const state = observable<Outcome<Data> & { running?: Running }>({ running: "load" });
  const latest = new LatestRequest();

  const ask = (running: Running, quiet = false) => {
    state.set({ data: state.get().data, running });
    return latest.send(load(), ({ data, error }) => {
      state.set(error ? { data: state.get().data, error } : { data });
      if (error && !quiet) report(error);
    });
  };

  return {
    state,
    reload: (quiet?: boolean) => ask("load", quiet),
    refresh: () => ask("refresh"),
    resume: () => latest.cutOff && ask("load"),
    cancel() {
      latest.cancel();
      state.set({ data: state.get().data });
    },
    update(change: (data: Data) => Data) {
      const { data, running } = state.get();
      if (data === undefined) return;
      state.set({ ...state.get(), data: change(data) });
      // An answer already on its way may know nothing of the change and would undo it.
      if (running) void ask(running);
    },
  };
}

/** Loads one thing at first render and whenever `query` changes. The latest request wins; a failure keeps the data. */
export function useLoad<Data>(load: () => Promise<ResultRecord<Data>>, options: LoadOptions = {}) {
  const latestLoad = useLatest(load);
  const { loader, enabled, actions } = useKeyedLoader(
    (report) => createLoader(() => latestLoad.current(), report),
    options,
  );
  const { data, error, running } = useObservable(loader.state);

  return {
    data,
    /** Why the last request failed. */
    error,
    loading: enabled && running !== undefined,
    refreshing: running === "refresh",
    ...actions,
    /** Changes the loaded data, after the server has accepted a write. */
    update: loader.update,
  };
}

export type Loaded<Data> = ReturnType<typeof useLoad<Data>>;

/** As much of a load as it takes to show its state. */
export interface Load<Data = unknown> {
  data?: Data;
  loading: boolean;
  refreshing?: boolean;
  error?: string;
  reload: () => Promise<unknown>;
}
