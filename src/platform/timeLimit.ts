/** Runs requests with a signal that aborts them when the time is up: a Wi-Fi without internet never answers. */
export async function withTimeLimit<Result>(
  limit: number,
  work: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const requests = new AbortController();
  const timer = setTimeout(() => requests.abort(), limit);
  try {
    return await work(requests.signal);
  } finally {
    clearTimeout(timer);
  }
}

/** A transfer may stand still for this long; one that moves may take a day. */
const SILENCE = 30_000;

/** Calls `onSilence` when nothing was `heard` for too long, unless it is stopped before. */
export function watchSilence(onSilence: () => void) {
  let timer = setTimeout(onSilence, SILENCE);
  let stopped = false;
  return {
    heard() {
      clearTimeout(timer);
      if (!stopped) timer = setTimeout(onSilence, SILENCE);
    },
    stop() {
      stopped = true;
      clearTimeout(timer);
    },
  };
}

/** Runs a transfer of any length. When it has not called `heard` for too long, its signal aborts and this throws. */
export function untilSilent<Result>(work: (signal: AbortSignal, heard: () => void) => Promise<Result>) {
  return new Promise<Result>((resolve, reject) => {
    const transfer = new AbortController();
    const watch = watchSilence(() => {
      reject(new Error("请求超时"));
      transfer.abort();
    });
    work(transfer.signal, watch.heard).then(resolve, reject).finally(watch.stop);
  });
}
