import { type ComponentType, useEffect, useState } from "react";
import { prefetchScripts } from "@/platform/prefetch";
import { store } from "@/store";
import { FailurePage } from "./FailurePage";
import { routes } from "./routes";
import { UnfinishedPage } from "./UnfinishedPage";

/** On Wi-Fi without internet the fetch of a script neither ends nor fails. */
const LOAD_TIMEOUT = 20_000;

const loaded = new Map<string, ComponentType>();

async function loadScreen(name: string) {
  const exports: Record<string, ComponentType> | undefined = await routes[name]?.load?.();
  const Screen = exports?.[name] ?? UnfinishedPage;
  loaded.set(name, Screen);
  return Screen;
}

/**
 * Draws the screen of a route, fetching its script first if need be. Unlike `React.lazy` it draws a fetched screen in
 * the same frame, and tries again after a failed fetch.
 */
export function RouteScreen({ route: { name } }: { route: { name: string } }) {
  const [Screen, setScreen] = useState(() => loaded.get(name));
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (Screen || failed) return;
    const timer = setTimeout(() => setFailed(true), LOAD_TIMEOUT);
    loadScreen(name)
      .then((screen) => setScreen(() => screen))
      .catch((error) => {
        console.warn(`The screen ${name} could not be loaded.`, error);
        setFailed(true);
      });
    return () => clearTimeout(timer);
  }, [Screen, failed, name]);

  if (Screen) return <Screen />;
  return failed && <FailurePage advice="请检查网络后再试一次" onRetry={() => setFailed(false)} />;
}

/** Asks for the screen that the app will open with, so that its script travels while the navigator is being drawn. */
export function prefetchFirstScreen() {
  const { hasSignedIn, initTabKey } = store.getState().common;
  loadScreen(hasSignedIn ? initTabKey : "Guide").catch(() => {
    // Its route asks again, and tells the user.
  });
}

/** Fetches the screens in the order of the route table, whose first are the alerts and sheets. */
export function prefetchScreens() {
  prefetchScripts(Object.keys(routes).map((name) => () => loadScreen(name)));
}
