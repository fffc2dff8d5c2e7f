import type { ComponentType } from "react";

/** The parameters of every route by its name. Each `routes.ts` adds its own by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be extended from other files
export interface RouteParams {}

export type RouteName = keyof RouteParams;

/** What a route is given, without the `undefined` of routes that may be opened bare. */
export type ParamsOf<Name extends RouteName> = NonNullable<RouteParams[Name]>;

/** Where a route lives. Without a kind it is a card for signed-in users. */
export type RouteKind = "signedOut" | "always" | "overlay" | "tab";

/**
 * When `navigate` returns to an open screen instead of opening another.
 * "one": always. "each": never. A function: when it names the same record for both.
 */
type Identity<Params> = "one" | "each" | ((params: Params) => string | number | undefined);

interface Screen<Name extends PropertyKey> {
  kind?: RouteKind;
  /** The module that exports the screen under the route's name. */
  load: () => Promise<Record<Name, ComponentType>>;
}

/** The routes of one subsystem. A route with parameters must state its identity. */
export type RouteTable<Params> = {
  [Name in keyof Params]: Screen<Name> &
    (Params[Name] extends undefined ? { id?: "one" | "each" } : { id: Identity<NonNullable<Params[Name]>> });
};

type RouteEntry = Screen<never> & { id?: Identity<never> };
export type RouteEntries = Readonly<Record<string, RouteEntry>>;

/** The card that holds the tabs. It is never navigated to by name. */
export const TABS_ROUTE = "Home";
