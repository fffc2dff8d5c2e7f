import { openUrl } from "@/platform/openUrl";
import { settings } from "@/platform/settings";
import { installPackage, phoneBrand } from "@/platform/update/installer";
import type { InstallOutcome } from "@/platform/update/types";
import type { AppStoreLookupRecord, ResultRecord } from "@/records";
import { packageId, version } from "../constants/build";
import { message, systemAlert } from "../feedback";
import { below, withQuery } from "../request/address";
import { isWebAddress } from "../utils/addresses";
import { messageOf } from "../utils/values";
import { readJson } from "./published";

/** Says so when an install that the user waits for cannot happen here. */
export function tellOfInstall(outcome: InstallOutcome): void {
  if (outcome === "phoneOnly") message("浏览器中无法安装更新，请在手机上更新");
}

/** The ways to a newer native version. */
export const AppUpdate = {
  /** Hands a downloaded package to Android's installer. */
  installApk: (path: string): Promise<void> =>
    installPackage(path).then(tellOfInstall, (failure) => console.warn("the installer did not start: ", failure)),

  /** Opens the app's page in the App Store, unless the store has only the installed version. */
  async installFromAppStore(id: string): Promise<ResultRecord> {
    try {
      const { resultCount, results } = await readJson<AppStoreLookupRecord>(withQuery(settings.appStoreLookup, { id }));
      const app = results?.[0];
      if (resultCount < 1 || !app) return { code: -1, msg: "iosAppId is wrong" };
      if (app.version === version || !isWebAddress(app.trackViewUrl)) return { code: -3, msg: "trackViewUrl is empty" };
      await openUrl(app.trackViewUrl);
      return { code: 200 };
    } catch (failure) {
      return { code: -2, msg: messageOf(failure) };
    }
  },

  /** Opens the app's page in the phone maker's own market, or else in the web market. */
  async openAppMarket(): Promise<void> {
    const page = /huawei|honor/i.test(phoneBrand)
      ? withQuery("appmarket://details", { id: packageId })
      : withQuery(below(settings.appMarket, "o/simple.jsp"), { pkgname: packageId });
    const outcome = await openUrl(page);
    if (outcome === "failed") systemAlert("提示", `抱歉，跳转失败,请到应用商店或官网${settings.webSite}下载`);
    if (outcome === "reported") message("请在手机上打开应用市场");
  },
};
