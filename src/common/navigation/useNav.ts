import { NavigationRouteContext, useRoute } from "@react-navigation/native";
import { useContext, useMemo } from "react";
import { editStack } from "./container";
import type { Destination } from "./NavigationServices";
import * as stack from "./stack";
import type { ParamsOf, RouteName } from "./table";

const NO_PARAMS = {};

/** The parameters of the screen's route; an empty object when it was opened without any. */
export function useParams<Name extends RouteName>(_name: Name) {
  return (useRoute().params ?? NO_PARAMS) as ParamsOf<Name>;
}

/** The key of the route that the component is rendered in; empty outside the navigator. */
export const useRouteKey = () => useContext(NavigationRouteContext)?.key ?? "";

/** Acts on the screen's own route, so that a late answer never closes or replaces another screen. */
export function useNav<Own extends RouteName = never>() {
  const key = useRouteKey();
  return useMemo(() => {
    const isOwn = (route: stack.OpenRoute) => route.key === key;
    return {
      /** `then` runs after going back, so it may navigate; it does not run when the user had already left. */
      close(then?: () => void) {
        // As an `onPress` handler, this is given the press event.
        if (editStack(stack.close(isOwn)) && typeof then === "function") then();
      },
      replace<Name extends RouteName>(...[name, params]: Destination<Name>) {
        editStack(stack.replace(name, params, key));
      },
      /** Closes all steps of a flow and leaves the opener's parameters as they are. */
      returnTo(fromPage?: RouteName) {
        editStack(stack.returnTo(fromPage, key));
      },
      /** Needs the route's name: `useNav<"Discovery">().setParams(…)`. */
      setParams(params: Partial<ParamsOf<Own>>) {
        editStack(stack.setParams(isOwn, params));
      },
    };
  }, [key]);
}
