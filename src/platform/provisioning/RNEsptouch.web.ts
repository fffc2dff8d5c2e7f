// A browser knows no Wi-Fi and sends no UDP. Beside the demo service it acts the part, and keeps the password to itself.
import { reportToOutbox } from "../outbox";
import { settings } from "../settings";
import { type NetworkReport, OUTCOME, type Provisioning } from "./types";

const DEMO_WIFI = { isWifi: true, ssid: "KOLMIRA-Demo", bssid: "02:4b:4f:4c:4d:01" };

const network = (): NetworkReport => (settings.outbox && navigator.onLine ? DEMO_WIFI : { isWifi: false });

export const RNEsptouch: Provisioning = {
  caveat: `浏览器无法为设备配网，${settings.outbox ? "此处仅为演示" : "请使用手机App"}`,

  watchNetwork(listener) {
    const watch = new AbortController();
    for (const change of ["online", "offline"]) addEventListener(change, () => listener(network()), watch);
    listener(network());
    return () => watch.abort();
  },

  initESPTouch() {},

  async startSmartConfig() {
    const { ssid } = network();
    if (!ssid) return { code: OUTCOME.noWifi };
    return { code: (await reportToOutbox("wifi_provision", { ssid })) ?? OUTCOME.failed };
  },

  finish() {},
};
