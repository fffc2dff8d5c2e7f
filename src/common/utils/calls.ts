interface CancelableTask<Value> {
  /** Never fails: a failure's reason arrives as its value. */
  promise: Promise<Value | Error | { isCanceled: true }>;
  cancel: () => void;
}

/** Lets a caller that has left disown a result. The work itself goes on. */
export function makeCancelable<Value>(work: Promise<Value>): CancelableTask<Value> {
  let canceled = false;
  const settle = (outcome: Value | Error) => (canceled ? { isCanceled: true as const } : outcome);
  return {
    promise: work.then(settle, settle),
    cancel: () => {
      canceled = true;
    },
  };
}

/** Drops every call that comes less than `wait` milliseconds after the last run, or after its own creation. */
export function makeBounceFunction<Args extends unknown[]>(run: (...args: Args) => unknown, wait = 500) {
  let lastRun = Date.now();
  return (...args: Args): void => {
    if (Date.now() - lastRun < wait) return;
    lastRun = Date.now();
    run(...args);
  };
}

/** Lets the screen render and answer a finger before long work goes on. */
export const letScreenAnswer = () => new Promise<void>((resolve) => setTimeout(resolve));
