import { type ComponentType, useEffect, useState } from "react";
import { prefetchScripts } from "@/platform/prefetch";
import { routes } from "./routes";
import { UnfinishedPage } from "./UnfinishedPage";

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
  const [failure, setFailure] = useState<Error>();

  useEffect(() => {
    if (!Screen) loadScreen(name).then((screen) => setScreen(() => screen), setFailure);
  }, [Screen, name]);

  if (failure) throw failure;
  return Screen ? <Screen /> : null;
}

/** Fetches the screens in the order of the route table, whose first are the alerts and sheets. */
export function prefetchScreens() {
  prefetchScripts(Object.keys(routes).map((name) => () => loadScreen(name)));
}
