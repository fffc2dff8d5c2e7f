/**
 * The script that hands a text to a page as a "message" event, provided the page lies on `origin`. The page itself
 * is asked, because by the time the script runs a link or a redirect may have led the view to another site.
 */
export const postScript = (text: string, origin: string, target: "window" | "document") =>
  `if (location.origin === ${JSON.stringify(origin)})
    ${target}.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(text)} }));
  true;`;
