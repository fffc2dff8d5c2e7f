import { getStartLink, onLink } from "@/platform/appLinks";
import { settings } from "@/platform/settings";
import type { DeviceRef } from "@/records";
import { store } from "@/store";
import { NavigationServices } from "./navigation/NavigationServices";
import { isPlainId } from "./utils/addresses";

/** The device that a link names; null for every link that is not a sound "deviceDetail" link of our web site. */
function deviceOfLink(link: string | null): DeviceRef | null {
  if (!link?.startsWith(`${settings.webSite}/app/`)) return null;
  const [path = "", query = ""] = link.split("?");
  if (!path.endsWith("/deviceDetail")) return null;

  const { deviceID, deviceType = "" }: Record<string, string | undefined> = Object.fromEntries(
    query.split("&").map((pair) => pair.split("=")),
  );
  if (!isPlainId(deviceID) || !/^\d{1,9}$/.test(deviceType)) return null;
  return { device_id: deviceID, device_type: Number(deviceType) };
}

/** The link that has not been acted on yet; at first the one that started the app. */
let waiting: Promise<string | null> | null = getStartLink();
let stop: (() => void) | undefined;

/** Opens the waiting link, once. The navigator calls it when it is ready and the user is signed in. */
async function openWaitingLink(): Promise<void> {
  const taken = waiting;
  const device = deviceOfLink(await taken);
  if (waiting !== taken) return;
  waiting = null;
  if (!device || !store.getState().common.hasSignedIn) return;
  const showsDevice = NavigationServices.getCurrentRouteName() === "DeviceMonitor";
  NavigationServices[showsDevice ? "replace" : "present"]("DeviceMonitor", { device });
}

function setup(): void {
  stop ??= onLink((link) => {
    waiting = Promise.resolve(link);
    if (NavigationServices.getCurrentRouteName()) void openWaitingLink();
  });
}

function release(): void {
  stop?.();
  stop = undefined;
}

/** Opens the device that an app link names. */
export const DeepLinkManager = { setup, release, openWaitingLink };
