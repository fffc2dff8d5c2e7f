let serverAhead = 0;

/** Notes the server's time, in epoch seconds, against the phone's at the question: an answer may be read late. */
export function setServerClock(serverTime: number, askedAt: number): void {
  if (serverTime > 0) serverAhead = serverTime * 1000 - askedAt;
}

/** Like `Date.now`, for what a server compares with its own clock: a phone's may be a day off. */
export const serverNow = () => Date.now() + serverAhead;
