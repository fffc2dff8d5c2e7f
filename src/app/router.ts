import type { ParamListBase, Router, StackNavigationState } from "@react-navigation/native";
import { EDIT_STACK } from "@/common/navigation/container";
import { type OpenRoute, restart, type StackEdit } from "@/common/navigation/stack";
import { routesFor } from "./routes";

type State = StackNavigationState<ParamListBase>;

const withRoutes = (state: State, routes: OpenRoute[]) => ({ ...state, routes, index: routes.length - 1 }) as State;

/** Teaches the framework's stack router our stack edits, and what a sign-in or sign-out does to the stack. */
export function stackRouter<Action extends { type: string; payload?: object }>(
  base: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, config) {
      if (action.type !== EDIT_STACK) return base.getStateForAction(state, action, config);
      const { edit } = action.payload as { edit: StackEdit };
      const routes = edit(state.routes as OpenRoute[], routesFor(state.routeNames));
      return routes ? withRoutes(state, routes) : state;
    },

    // Left to itself the framework would keep an open overlay with nothing below it.
    getStateForRouteNamesChange(state, config) {
      const { routeNames } = config;
      const [first] = routeNames;
      if (!first || first === state.routeNames[0]) return base.getStateForRouteNamesChange(state, config);
      return withRoutes({ ...state, routeNames }, restart(first, state.routes as OpenRoute[], routesFor(routeNames)));
    },
  };
}
