import { type RouteEntries, TABS_ROUTE } from "./table";

export interface OpenRoute {
  key: string;
  name: string;
  params?: object;
  /** The tabs, on the route that holds them. */
  state?: { index?: number; routes: OpenRoute[]; history?: unknown[] };
}

/** Old routes in, new routes out; `undefined` when nothing changes. `table` holds the routes that may be opened now. */
export type StackEdit = (routes: OpenRoute[], table: RouteEntries) => OpenRoute[] | undefined;

let opened = 0;

/** A route with a key that no other has had. */
const newRoute = (name: string, params?: object): OpenRoute => ({ key: `${name}#${++opened}`, name, params });

const withParams = (route: OpenRoute, params?: object): OpenRoute =>
  params ? { ...route, params: { ...route.params, ...params } } : route;

const swap = (routes: OpenRoute[], old: OpenRoute, next: OpenRoute) =>
  routes.map((route) => (route === old ? next : route));

const topmost = (routes: OpenRoute[], matches: (route: OpenRoute) => boolean) => routes.filter(matches).pop();

const isStackRoute = (name: string, table: RouteEntries) => name in table && table[name]?.kind !== "tab";

function showsSameRecord(route: OpenRoute, params: object | undefined, table: RouteEntries) {
  const id = table[route.name]?.id ?? "one";
  if (typeof id === "string") return id === "one";
  const recordOf = (given?: object) => given && id(given as never);
  const wanted = recordOf(params);
  // The server sends the same id as a number in one list and as text in another.
  return wanted === undefined || String(wanted) === String(recordOf(route.params));
}

const openTab =
  (name: string, params?: object): StackEdit =>
  ([home]) => {
    if (home?.name !== TABS_ROUTE) return;
    if (!home.state) return [{ ...home, state: { routes: [newRoute(name, params)] } }];
    const { routes } = home.state;
    const tab = routes.find((route) => route.name === name);
    if (!tab) return;
    const selected = { index: routes.indexOf(tab), history: [{ type: "route", key: tab.key }] };
    return [{ ...home, state: { ...home.state, ...selected, routes: swap(routes, tab, withParams(tab, params)) } }];
  };

/** Opens a new screen on top. */
export const push =
  (name: string, params?: object): StackEdit =>
  (routes, table) =>
    isStackRoute(name, table) ? [...routes, newRoute(name, params)] : undefined;

/** Returns to the open screen of the same record, or opens a new one. A tab closes everything above the tabs. */
export const navigate =
  (name: string, params?: object): StackEdit =>
  (routes, table) => {
    if (table[name]?.kind === "tab") return openTab(name, params)(routes, table);
    const open = topmost(routes, (route) => route.name === name && showsSameRecord(route, params, table));
    if (!open) return push(name, params)(routes, table);
    return [...routes.slice(0, routes.indexOf(open)), withParams(open, params)];
  };

/** The card in sight, which may lie under overlays. */
const topCard = (routes: OpenRoute[], table: RouteEntries) =>
  topmost(routes, (route) => table[route.name]?.kind !== "overlay");

/** The keys of what is in sight: the top card, or the selected tab of the tabs, and then the overlays above it. */
export function keysInSight(routes: OpenRoute[], table: RouteEntries): string[] {
  const card = topCard(routes, table);
  const tab = card?.state?.routes[card.state.index ?? 0];
  return routes.slice(card && routes.indexOf(card)).map((route) => (tab && route === card ? tab.key : route.key));
}

/** Like `navigate`, but closes nothing: a screen in sight takes the parameters, one under a card opens once more. */
export const present =
  (name: string, params?: object): StackEdit =>
  (routes, table) => {
    const card = topCard(routes, table);
    const inSight = card?.name === name && showsSameRecord(card, params, table);
    return inSight ? swap(routes, card, withParams(card, params)) : push(name, params)(routes, table);
  };

/** Closes screens from the top, but never the first one. */
export const pop =
  (count = 1): StackEdit =>
  (routes) =>
    routes.length > 1 && count > 0 ? routes.slice(0, Math.max(1, routes.length - count)) : undefined;

/** Closes the lowest matching screen; those above it stay, and so does the first one. */
export const close =
  (matches: (route: OpenRoute) => boolean): StackEdit =>
  (routes) => {
    const closing = routes.slice(1).find(matches);
    return closing && routes.filter((route) => route !== closing);
  };

/** Puts a new screen in the place of the one with `key`, or of the top one. The tabs are never replaced. */
export const replace =
  (name: string, params?: object, key?: string): StackEdit =>
  (routes, table) => {
    const old = topmost(routes, (route) => key === undefined || route.key === key);
    if (!old || old.name === TABS_ROUTE || !isStackRoute(name, table)) return;
    return swap(routes, old, newRoute(name, params));
  };

/** Ends a flow at the screen with `key`: back to the nearest `name` below it, or else one screen back. */
export const returnTo =
  (name: string | undefined, key: string): StackEdit =>
  (routes, table) => {
    const own = routes.findIndex((route) => route.key === key);
    if (own < 0) return;
    if (name && table[name]?.kind === "tab") return openTab(name)(routes, table);
    const opener = topmost(routes.slice(0, own), (route) => route.name === name);
    return opener ? routes.slice(0, routes.indexOf(opener) + 1) : close((route) => route.key === key)(routes, table);
  };

/** Merges parameters into the first matching route from the bottom, tabs included. */
export const setParams =
  (matches: (route: OpenRoute) => boolean, params: object): StackEdit =>
  (routes, table) => {
    for (const route of routes) {
      if (matches(route)) return swap(routes, route, withParams(route, params));
      const tabs = route.state && setParams(matches, params)(route.state.routes, table);
      if (tabs) return swap(routes, route, { ...route, state: { ...route.state, routes: tabs } });
    }
  };

/** After a sign-in or sign-out: the cards make way for the new first route, open overlays stay. */
export const restart = (first: string, routes: OpenRoute[], table: RouteEntries): OpenRoute[] => [
  newRoute(first),
  ...routes.filter((route) => table[route.name]?.kind === "overlay"),
];
