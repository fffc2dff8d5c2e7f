import { LogBox } from "react-native";
import { startCrashReports } from "@/platform/crashReports";
import { declareLanguage } from "@/platform/language";
import { lockOrientation } from "@/platform/orientation";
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
  // Route parameters hold callbacks on purpose; nothing stores the navigation state.
  LogBox.ignoreLogs(["Non-serializable values were found in the navigation state"]);
}
