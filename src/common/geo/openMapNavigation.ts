import { openUrl } from "@/platform/openUrl";
import type { LngLat } from "@/records";
import { message } from "../feedback";
import { OS } from "../layout";
import { alert, showActionSheet } from "../overlays";
import { mapAppsOn } from "./mapApps";

/** Lets the user pick a map app and starts its navigation. Without a position, or without that app, `tell` says so. */
export function openMapNavigation(
  name: string | null | undefined,
  position: LngLat | undefined,
  tell: (title: string, text: string) => void = alert,
): void {
  showActionSheet(mapAppsOn(OS), { title: "取消导航" }, async (_index, app) => {
    const outcome = position ? await openUrl(app.address(name ?? "", position, Date.now())) : "failed";
    if (outcome === "failed") tell("提示", "抱歉，跳转失败");
    if (outcome === "reported") message(`请在手机上使用${app.title}导航`);
  });
}
