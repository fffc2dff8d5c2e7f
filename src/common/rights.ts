import { store } from "@/store";
import { rowsOf } from "./utils/values";

function heldAuthorities() {
  const { authorities } = store.getState().userInfo;
  return authorities ? rowsOf(authorities).map((record) => record.authority) : undefined;
}

/** Whether the signed-in user holds every one of these authorities. */
export function hasAuth(wanted: readonly string[]): boolean {
  const held = heldAuthorities();
  return held !== undefined && wanted.every((authority) => held.includes(authority));
}

/** Whether one of the signed-in user's authorities contains the text. */
export function hasAuthContainSubStr(text: string): boolean {
  return heldAuthorities()?.some((authority) => authority?.includes(text)) ?? false;
}
