import { currentRoute, editStack, isMountedRef, navigationRef } from "./container";
import * as stack from "./stack";
import type { ParamsOf, RouteName, RouteParams } from "./table";

/** A route's name and its parameters, which may be left out only where the route allows it. */
export type Destination<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/** Returns to the route if it is open for the same record, and opens it otherwise. */
export function navigate<Name extends RouteName>(...[name, params]: Destination<Name>) {
  editStack(stack.navigate(name, params));
}

/** Shows a card for a notification or a link. These come at any moment, so no half-filled form is closed for it. */
export function present<Name extends RouteName>(...[name, params]: Destination<Name>) {
  editStack(stack.present(name, params));
}

/** Opens a new screen, even when the route is already open. */
function push<Name extends RouteName>(...[name, params]: Destination<Name>) {
  editStack(stack.push(name, params));
}

/** Closes `count` screens from the top. */
function pop(count?: number) {
  editStack(stack.pop(count));
}

/** Goes back one screen; with a name it closes that route only. A screen closes itself with `useNav().close`. */
function goBack(name?: RouteName) {
  editStack(name ? stack.close((route) => route.name === name) : stack.pop());
}

/** Puts another route in the place of the top screen. */
function replace<Name extends RouteName>(...[name, params]: Destination<Name>) {
  editStack(stack.replace(name, params));
}

/** Hands values to an open route, wherever it stands, by merging them into its parameters. */
function refresh<Name extends RouteName>(name: Name, params: Partial<ParamsOf<Name>>) {
  editStack(stack.setParams((route) => route.name === name, params));
}

/** The name of the focused screen or tab. */
function getCurrentRouteName() {
  return (currentRoute()?.name as RouteName | undefined) ?? null;
}

/** Navigation by route name from anywhere. Every call does nothing until the navigator is mounted. */
export const NavigationServices = {
  navigationRef,
  isMountedRef,
  navigate,
  present,
  push,
  pop,
  goBack,
  replace,
  refresh,
  getCurrentRouteName,
};
