import { useEffect, useEffectEvent, useState } from "react";
import { useNextTries } from "./useNextTries";

/** On Wi-Fi without internet the fetch of a script neither ends nor fails. */
const LOAD_TIMEOUT = 20_000;

/**
 * What an `import()` brings, fetched unless it is `known` already. Unlike `React.lazy` it has a known script in the
 * same frame, and can try again after a failed fetch.
 */
export function useScript<Script>(name: string, load: () => Promise<Script>, known: Script | undefined) {
  const [script, setScript] = useState(() => known);
  const [failed, setFailed] = useState(false);
  const fetchScript = useEffectEvent(load);

  useEffect(() => {
    if (script || failed) return;
    const timer = setTimeout(() => setFailed(true), LOAD_TIMEOUT);
    fetchScript()
      .then((fetched) => setScript(() => fetched))
      .catch((error) => {
        console.warn(`The script of ${name} could not be loaded.`, error);
        setFailed(true);
      });
    return () => clearTimeout(timer);
  }, [script, failed, name]);
  // Unseen: the way to try at once stays where it is.
  useNextTries(failed && !script, () =>
    load().then(
      (fetched) => setScript(() => fetched),
      () => {},
    ),
  );

  return { script, failed, retry: () => setFailed(false) };
}
