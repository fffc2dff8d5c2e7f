import { type ComponentType, useEffect } from "react";
import { useScript } from "@/common/loading/useScript";
import type { AlertConfig } from "@/common/overlays";
import { loadCharts } from "@/components/chart";
import { prefetchScripts } from "@/platform/prefetch";
import { store } from "@/store";
import { FailurePage } from "./FailurePage";
import { routes } from "./routes";
import { WaitingPage } from "./WaitingPage";

/** A screen that the app can open with may ask for its data before anything is rendered. */
type ScreenType = ComponentType & { prepareStart?: () => void };

const loaded = new Map<string, ScreenType>();

async function loadScreen(name: string) {
  const exports: Record<string, ScreenType> | undefined = await routes[name]?.load();
  const Screen = exports?.[name];
  if (!Screen) throw new Error(`no screen for the route "${name}"`);
  loaded.set(name, Screen);
  return Screen;
}

interface Props {
  route: { name: string; params?: { config?: AlertConfig } };
}

/** Renders the screen of a route, fetching its script first if need be. */
export function RouteScreen({ route: { name, params } }: Props) {
  const { script: Screen, failed, retry } = useScript(name, () => loadScreen(name), loaded.get(name));
  // Not in the alert itself: it may be closed before its script has come.
  const onGone = params?.config?.onGone;
  useEffect(() => onGone, [onGone]);
  if (Screen) return <Screen />;
  if (failed) return <FailurePage advice="请检查网络后再试一次" onRetry={retry} />;
  // What lies under an overlay stays in sight, but takes no presses meanwhile.
  return <WaitingPage after={routes[name]?.kind === "overlay" ? 3000 : 300} />;
}

/** Asks for the first screen, so that its script and data travel while the navigator renders. */
export function prefetchFirstScreen() {
  const { hasSignedIn, initTabKey } = store.getState().common;
  loadScreen(hasSignedIn ? initTabKey : "Guide")
    .then((Screen) => Screen.prepareStart?.())
    .catch(() => {
      // Its route asks again, and tells the user.
    });
}

/**
 * Fetches the alert, which asks whether to send again what a lost line has kept back. Then come the charts, and the
 * screens in the order of the route table, whose first are the sheets.
 */
export function prefetchScreens() {
  const loaderOf = (name: string) => () => loadScreen(name);
  prefetchScripts([loaderOf("AlertModal"), loadCharts, ...Object.keys(routes).map(loaderOf)]);
}
