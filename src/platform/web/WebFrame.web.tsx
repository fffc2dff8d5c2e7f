import { useEffect, useImperativeHandle, useRef } from "react";
import type { WebFrameProps } from "./types";

/** No page may send the app's own window elsewhere. */
const SANDBOX = "allow-scripts allow-forms allow-popups";
const FILL = { flex: 1, width: "100%", minHeight: 0, border: 0 };

/** The frame's window if it shows a page of the app's own origin: the browser bars the way to any other. */
function reachable(frame: HTMLIFrameElement | null) {
  return frame?.contentDocument?.defaultView as (Window & Partial<Record<string, unknown>>) | undefined;
}

/** A frame reports its error page as loaded too; only a page of the same origin tells its status. */
function hasFailed(frame: HTMLIFrameElement | null): boolean {
  const page = reachable(frame);
  if (!page) return !navigator.onLine;
  const [navigation] = page.performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
  return (navigation?.responseStatus ?? 0) >= 400;
}

/** A frame. It speaks to and hears only the site it was opened on. */
export function WebFrame({ source, label, own, onLoad, onFailure, onMessage, ref }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const home = "uri" in source ? new URL(source.uri).origin : undefined;

  useImperativeHandle(ref, () => ({
    post: (text) => home && frame.current?.contentWindow?.postMessage(text, home),
    call(name, ...values) {
      const callee = reachable(frame.current)?.[name];
      if (typeof callee === "function") callee(...values);
    },
  }));

  useEffect(() => {
    const take = ({ source: sender, origin, data }: MessageEvent) => {
      if (sender === frame.current?.contentWindow && origin === home && typeof data === "string") onMessage?.(data);
    };
    window.addEventListener("message", take);
    return () => window.removeEventListener("message", take);
  }, [home, onMessage]);

  return (
    <iframe
      ref={frame}
      title={label}
      {...("uri" in source ? { src: source.uri } : { srcDoc: source.html })}
      // A page that strangers have uploaded may lie on the app's own origin, where the tokens are.
      sandbox={home ? `${SANDBOX}${own ? " allow-same-origin" : ""}` : ""}
      allow="autoplay; fullscreen; gyroscope; accelerometer"
      onLoad={() => (home && hasFailed(frame.current) ? onFailure() : onLoad())}
      style={FILL}
    />
  );
}
