/** A page that waits for the data of its first screen looks idle, but needs the line and will need the processor. */
const HEAD_START = 2000;
const PAUSE_WITHOUT_IDLE_CALLBACK = 100;
const PAUSE_WITHOUT_LINE = 10_000;

const idle = () =>
  new Promise((resolve) =>
    "requestIdleCallback" in window ? requestIdleCallback(resolve) : setTimeout(resolve, PAUSE_WITHOUT_IDLE_CALLBACK),
  );

/** Asks for the page and not for a script: many browsers refuse one that was lost until the page is loaded anew. */
async function lineIsBack() {
  while (!(await fetch("/", { method: "HEAD" }).catch(() => undefined))?.ok)
    await new Promise((resolve) => setTimeout(resolve, PAUSE_WITHOUT_LINE));
}

/** The user has switched on their browser's data saver. */
const savesData = () => Reflect.get(navigator, "connection")?.saveData === true;

/**
 * Fetches scripts one by one while the page is idle, so that screens open at once, even where the signal is lost.
 * Who saves data gets only the first.
 */
export async function prefetchScripts(loaders: (() => Promise<unknown>)[]) {
  // The development server would have to build every one of them.
  if (__DEV__) return;
  await new Promise((resolve) => setTimeout(resolve, HEAD_START));
  for (const load of savesData() ? loaders.slice(0, 1) : loaders) {
    await idle();
    // Without a line all others would be lost within a second.
    await load()
      .catch(() => lineIsBack().then(load))
      .catch(() => {
        // It is asked for again when it is needed.
      });
  }
}
