import { currentUserId } from "@/store";
import { present } from "./navigation/NavigationServices";
import { request } from "./request/request";

/** Opens a policy's page and counts the reading; nobody waits for the count or hears of its failure. */
export function openPolicy({ id, href }: { id: string | number; href: string }): void {
  present("WebView", { title: "政策", href });
  const visitor_id = currentUserId();
  void request("addPolicyReadCount", { query: { information_id: id, visitor_id } });
}
