import type { ResultRecord } from "@/records";
import { observable, useObservable } from "../observable";
import { useLatest } from "../useLatest";
import { LatestRequest, type Outcome } from "./LatestRequest";
import { type LoadOptions, useCover, useKeyedLoader } from "./useKeyedLoader";

type Running = "load" | "refresh";

interface SingleLoadOptions extends LoadOptions {
  /** Unless `false`, it goes out again by itself when the line has lost it. What weighs megabytes waits for the user. */
  repeats?: boolean;
}

function createLoader<Data>(
  load: () => Promise<ResultRecord<Data>>,
  report: (error: string) => void,
  repeats: boolean,
) {
  const state = observable<Outcome<Data> & { running?: Running }>({ running: "load" });

  /** Without `running` nobody waits for the answer: nothing shows that it is on its way, and no failure is told. */
  const ask = (running?: Running): Promise<void> => {
    if (running) state.set({ data: state.get().data, running });
    return latest.send(load(), ({ data, error }) => {
      const before = state.get();
      state.set(error ? { data: before.data, error } : { data });
      if (error && before.running) report(error);
    });
  };
  /** Takes the place of a running request, also for the user who is waiting for that one. */
  const askAgain = () => ask(state.get().running);
  const latest = new LatestRequest(repeats ? askAgain : undefined);

  return {
    state,
    reload: () => ask("load"),
    refresh: () => ask("refresh"),
    catchUp: askAgain,
    resume: () => latest.cutOff && askAgain(),
    cancel() {
      latest.cancel();
      state.set({ data: state.get().data });
    },
    update(change: (data: Data) => Data) {
      const { data } = state.get();
      if (data === undefined) return;
      state.set({ ...state.get(), data: change(data) });
      // An answer already on its way may know nothing of the change and would undo it.
      if (latest.underWay) void askAgain();
    },
  };
}

/** Loads one thing at first render and whenever `query` changes. The latest request wins; a failure keeps the data. */
export function useLoad<Data>(load: () => Promise<ResultRecord<Data>>, options: SingleLoadOptions = {}) {
  const latestLoad = useLatest(load);
  const { loader, enabled, actions } = useKeyedLoader(
    (report) => createLoader(() => latestLoad.current(), report, options.repeats !== false),
    options,
  );
  const { data, error, running } = useObservable(loader.state);
  const loading = enabled && running !== undefined;
  useCover(loading && options.cover === true);

  return {
    data,
    /** Why the last request failed. */
    error,
    /** The user waits for an answer. A load that repeats itself or catches up does so unseen. */
    loading,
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
