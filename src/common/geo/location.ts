import { currentPosition } from "@/platform/location";
import { openAppSettings } from "@/platform/openUrl";
import type { PositionRecord } from "@/records";
import { message } from "../feedback";
import { markPlace } from "../navigation/markPlace";
import { observable } from "../observable";
import { alert } from "../overlays";
import { standpointOf } from "./standpoint";

const TIME_LIMIT = 15_000;

/** The latest position that the phone has given. */
export const lastPosition = observable<PositionRecord | undefined>(undefined);

/** Opens the app's page in the system settings; in a browser it tells the user where to look instead. */
export async function toSettingsPage(): Promise<void> {
  if ((await openAppSettings()) !== "opened") message("请在系统或浏览器的设置中开启权限");
}

/**
 * Where the phone is, or null. A service that is off and a missing permission are explained to the user,
 * but only after `hint`, an alert that their screen opens with, and while they are still on that screen.
 */
export async function getLocation(hint?: Promise<unknown>): Promise<PositionRecord | null> {
  const isStillHere = markPlace();
  const answer = await currentPosition(TIME_LIMIT);
  if (typeof answer !== "string") {
    const position = standpointOf(answer);
    lastPosition.set(position);
    return position;
  }
  await hint;
  if (!isStillHere()) return null;
  if (answer === "UNAVAILABLE") alert("未找到服务", "请检查手机是否已开启定位服务");
  if (answer === "UNAUTHORIZED") alert("权限不足", "请前往授权本应用定位所需权限", [null, { onPress: toSettingsPage }]);
  return null;
}
