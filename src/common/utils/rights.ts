import { store } from "@/store";

const heldAuthorities = () => store.getState().userInfo.authorities?.map((record) => record.authority);

/** Whether the signed-in user holds every one of these authorities. */
export function hasAuth(wanted: readonly string[]): boolean {
  const held = heldAuthorities();
  return held !== undefined && wanted.every((authority) => held.includes(authority));
}

/** Whether one of the signed-in user's authorities contains the text. */
export function hasAuthContainSubStr(text: string): boolean {
  return heldAuthorities()?.some((authority) => authority?.includes(text)) ?? false;
}
