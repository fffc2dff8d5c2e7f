import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";
import type { OpenRoute, StackEdit } from "./stack";

export const navigationRef = createNavigationContainerRef<ParamListBase>();
export const isMountedRef = { current: false };

/** The action by which an edit reaches the root router, which alone knows the newest routes. */
export const EDIT_STACK = "EDIT_STACK";

const isReady = () => isMountedRef.current && navigationRef.isReady();

/** The focused screen, or the focused tab when the tabs are on top. */
export const currentRoute = () => (isReady() ? navigationRef.getCurrentRoute() : undefined);

/** The cards and overlays from the bottom up, as they are now, rendered or not. */
export const openRoutes = () => ((isReady() && navigationRef.getRootState()?.routes) || []) as OpenRoute[];

/** Applies an edit to the stack and tells whether it changed anything. Does nothing until the navigator is mounted. */
export function editStack(edit: StackEdit): boolean {
  // The first screen's effects run just before those that make the navigator ready: what they open must not be lost.
  if (isMountedRef.current && !isReady()) queueMicrotask(() => isReady() && editStack(edit));
  const root = isReady() && navigationRef.getRootState();
  if (!root) return false;

  // The router's own copy lacks the state of the tabs until the first tab change; the container's has it.
  const withTabs = (route: OpenRoute): OpenRoute => {
    const state = (root.routes as OpenRoute[]).find(({ key }) => key === route.key)?.state;
    return route.state || !state ? route : { ...route, state };
  };

  let changed = false;
  const watched: StackEdit = (routes, table) => {
    const next = edit(routes.map(withTabs), table);
    changed = next !== undefined;
    return next;
  };
  navigationRef.dispatch({ type: EDIT_STACK, payload: { edit: watched }, target: root.key });
  return changed;
}
