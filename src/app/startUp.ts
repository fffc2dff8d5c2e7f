import { navigationRef } from "@/common/navigation/container";
import { startCrashReports } from "@/platform/crashReports";
import { declareLanguage } from "@/platform/language";
import { lockOrientation } from "@/platform/orientation";
import { settings } from "@/platform/settings";
import { holdSplash } from "@/platform/splash";
import { matchStatusBar } from "@/platform/statusBar";
import { wechat } from "@/platform/wechat";

/** Runs once when the script is loaded, before anything is rendered. */
export function preparePlatform() {
  startCrashReports();
  holdSplash();
  matchStatusBar("light");
  lockOrientation("portrait");
  declareLanguage();
  void wechat.register();
  // By this door the tests open a screen. Only builds that talk to the demo service have it.
  if (settings.outbox) Object.assign(globalThis, { appNavigation: navigationRef });
}
