// Every browser test is also a watch on secrets, so the walks through all screens prove this for the whole app.
import type { BrowserContext, ConsoleMessage, Page, Request } from "@playwright/test";
import { PASSWORD } from "../../demo/world/users";

/** As the demo service issues them: for the API, and for the socket. */
const TOKEN = /\b(access|refresh)\.\w+\.\d{13}\b|\bsocket-\d+\b|Bearer /;
const STORAGE_SECRET = /access_key_secret|security_token|\bSTS\./;
const PHONE_NUMBER = /(?<![\d.])1[3-9]\d{9}(?!\d)/;

/** The keys under which the browser build keeps its tokens. */
const KEY_STORE = "NativeStorage.";

const holdsSecret = (text: string) => text.includes(PASSWORD) || STORAGE_SECRET.test(text);
const isPrivate = (text: string) => holdsSecret(text) || TOKEN.test(text) || PHONE_NUMBER.test(text);

/** Kept in the page by `noteToasts`. */
declare const allToasts: Set<string>;

function leaksByRequest(request: Request, origin: string): boolean {
  const url = request.url();
  if (TOKEN.test(url)) return true;
  if (url.startsWith(`${origin}/v1/`) || url.startsWith(`${origin}/back2Api/`)) return false;
  const { authorization = "", user_id } = request.headers();
  return TOKEN.test(authorization) || user_id !== undefined || /[?&]user_id=/.test(url);
}

/** Its toasts, and what would be found on the disk once the app has written its state on going to the background. */
const tracesIn = (page?: Page) =>
  page
    ?.evaluate(async () => {
      Object.defineProperty(document, "visibilityState", { value: "hidden", configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
      // No timer: a test may have stopped the clock.
      for (let turn = 0; turn < 20; turn++) await Promise.resolve();
      return { toasts: [...allToasts], stored: Object.entries<string>({ ...localStorage, ...sessionStorage }) };
    })
    // A blank page has no storage, and one that is being left does not answer.
    .catch(() => undefined);

/** Watches requests and the console from now on. The returned function stops that, looks into the page and lists the leaks. */
export function watchForLeaks(context: BrowserContext, origin: string) {
  const leaks: string[] = [];
  const onRequest = (request: Request) => leaksByRequest(request, origin) && leaks.push(`sent to ${request.url()}`);
  const onConsole = (line: ConsoleMessage) => isPrivate(line.text()) && leaks.push(`logged: ${line.text()}`);
  context.on("request", onRequest).on("console", onConsole);

  return async () => {
    context.off("request", onRequest).off("console", onConsole);
    const { toasts = [], stored = [] } = (await tracesIn(context.pages()[0])) ?? {};
    for (const toast of toasts.filter(isPrivate)) leaks.push(`toasted: ${toast}`);
    for (const [key, text] of stored)
      if (holdsSecret(text) || (TOKEN.test(text) && !key.startsWith(KEY_STORE))) leaks.push(`stored under ${key}`);
    return leaks;
  };
}
