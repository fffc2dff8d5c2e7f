import { useEffect, useRef, useState } from "react";
import { HOUR, perSession, request, rowsOf, useLoad, useReturn } from "@/common";

/** So long at most the page waits to learn whether the bar will stand above it. */
const PATIENCE_MS = 2000;

const listMessages = () => request("getHomeMessageList");

const askedAhead = perSession((): ReturnType<typeof listMessages>[] => []);

/** Asks now for what the tab's first load will need. */
export function askForMessagesAhead() {
  askedAhead().push(listMessages());
}

/**
 * The last messages that the server offered; an empty answer or a failure leaves them. `serial` counts the lists.
 * While the first answer is `awaited`, whatever is shown under the bar's place may still be pushed down.
 */
export function useHomeMessages() {
  const askedAt = useRef(0);
  const { data, loading, reload } = useLoad(
    () => {
      askedAt.current = Date.now();
      return askedAhead().pop() ?? listMessages();
    },
    { live: false },
  );
  useReturn(() => Date.now() - askedAt.current >= HOUR && reload());

  const [held, setHeld] = useState({ answer: data, serial: 0 });
  if (data !== held.answer && rowsOf(data).length > 0) setHeld({ answer: data, serial: held.serial + 1 });

  const [awaited, setAwaited] = useState(true);
  if (awaited && !loading) setAwaited(false);
  useEffect(() => {
    const timer = setTimeout(() => setAwaited(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return { list: rowsOf(held.answer), serial: held.serial, awaited, reload };
}
