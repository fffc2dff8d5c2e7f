import { routes } from "@/app/routes";
import type { RouteName, RouteParams } from "@/common/navigation/table";
import type { Slices } from "../support/storedSession";

/** The service's origin inside a parameter. Each check puts that of its own service in its place. */
export const SERVICE = "http://127.0.0.1:8787";

/** For any function among the parameters. No check looks at its calls. */
export const callback = async () => ({ code: 200 });

interface Details {
  /** A whole text or label that is there once the screen has loaded; best one that comes from the service. */
  shows: string;
  /** Tells the rows of one route apart. */
  variant?: string;
  /** The demo user whose session is stored. Without it user 1, and nobody for the screens before the sign-in. */
  user?: number;
  /** Slices of the state that are stored before the app starts. */
  stored?: Slices;
  /** Labels that are pressed in turn after opening, to reach an inner tab or a dialog. */
  presses?: string[];
}

/** One way to open one screen. */
export interface Row extends Details {
  route: RouteName;
  params?: object;
  /** The route and the variant: what the row's tests are called. */
  name: string;
}

type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? { params?: RouteParams[Name] }
  : { params: RouteParams[Name] };

export function row<Name extends RouteName>(route: Name, details: Details & Params<Name>): Row {
  const name = details.variant ? `${route} ${details.variant}` : route;
  return { user: routes[route]?.kind === "signedOut" ? undefined : 1, ...details, route, name };
}
