/**
 * A script that runs only in pages of `origin`. The page itself is asked, because by the time the script runs a link or
 * a redirect may have led the view to another site.
 */
const onlyOn = (origin: string, statement: string) =>
  `if (location.origin === ${JSON.stringify(origin)}) ${statement}; true;`;

/** Hands a text to the page as a "message" event. */
export const postScript = (origin: string, text: string, target: "window" | "document") =>
  onlyOn(origin, `${target}.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(text)} }))`);

/** Calls a global function of the page. */
export const callScript = (origin: string, name: string, values: readonly unknown[]) =>
  onlyOn(origin, `window[${JSON.stringify(name)}](...${JSON.stringify(values)})`);
