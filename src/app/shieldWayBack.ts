import { navigationRef, openRoutes } from "@/common/navigation/container";
import { raiseShield } from "@/components/overlays/Shield";
import { routes } from "./routes";

/** The card that another uncovers has its own "返回" and "确定" in the same places: a second tap must not reach them. */
export function shieldWayBack(): () => void {
  let before = openRoutes();
  return navigationRef.addListener("state", () => {
    const now = openRoutes();
    const top = before.at(-1);
    const wentBack = before.slice(0, -1).some(({ key }) => key === now.at(-1)?.key);
    // An overlay brings a shield of its own when it closes.
    if (top && wentBack && routes[top.name]?.kind !== "overlay") raiseShield();
    before = now;
  });
}
