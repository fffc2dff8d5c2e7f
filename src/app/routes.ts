import { type RouteEntries, type RouteKind, type RouteTable, TABS_ROUTE } from "@/common/navigation/table";
import { kitRoutes } from "@/components/overlays/routes";
import type { UpdateManifestRecord } from "@/records";
import { accountRoutes } from "@/screens/account/routes";
import { controlRoutes } from "@/screens/control/routes";
import { deviceRoutes } from "@/screens/device/routes";
import { farmRoutes } from "@/screens/farm/routes";
import { homeRoutes } from "@/screens/home/routes";
import { mapRoutes } from "@/screens/map/routes";
import { modelRoutes } from "@/screens/model/routes";
import { setupRoutes } from "@/screens/setup/routes";
import { socialRoutes } from "@/screens/social/routes";
import { taskRoutes } from "@/screens/task/routes";
import { warningRoutes } from "@/screens/warning/routes";

interface Params {
  UpdatePage: { updateInfo: UpdateManifestRecord };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

const appRoutes: RouteTable<Params> = {
  UpdatePage: { kind: "always", id: "one", load: () => import("./update/UpdatePage") },
};

/** Every route of the app, the tabs included. */
export const routes: RouteEntries = {
  ...kitRoutes,
  ...appRoutes,
  ...homeRoutes,
  ...deviceRoutes,
  ...mapRoutes,
  ...accountRoutes,
  ...farmRoutes,
  ...setupRoutes,
  ...warningRoutes,
  ...controlRoutes,
  ...socialRoutes,
  ...taskRoutes,
  ...modelRoutes,
};

/** The names of the routes of one kind; without a kind, the cards for signed-in users. */
export const routeNames = (kind?: RouteKind) => Object.keys(routes).filter((name) => routes[name]?.kind === kind);

/** The routes that can be reached while the stack offers `stackNames`. */
export function routesFor(stackNames: string[]): RouteEntries {
  const names = new Set(stackNames.includes(TABS_ROUTE) ? [...stackNames, ...routeNames("tab")] : stackNames);
  return Object.fromEntries(Object.entries(routes).filter(([name]) => names.has(name)));
}
