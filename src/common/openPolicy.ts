import { openUrl } from "@/platform/openUrl";
import { currentUserId } from "@/store";
import { toast } from "./feedback";
import { present } from "./navigation/NavigationServices";
import { request } from "./request/request";
import { isSecureAddress, isWebAddress } from "./utils/addresses";

/** Phones show no plain http in an app, and browsers none within a page that came over https. */
async function openOutside(href: string) {
  if ((await openUrl(href)) === "failed") toast("无法打开此网页");
}

/** Opens a policy's page and counts the reading; nobody waits for the count or hears of its failure. */
export function openPolicy({ id, href }: { id: string | number; href: string }): void {
  const isPlainHttp = isWebAddress(href) && !isSecureAddress(href);
  if (isPlainHttp) void openOutside(href);
  else present("WebView", { title: "政策", href });
  const visitor_id = currentUserId();
  void request("addPolicyReadCount", { query: { information_id: id, visitor_id } });
}
