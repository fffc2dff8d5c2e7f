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
