import { routes } from "@/app/routes";
import { type Slices, sessionOf, signedOut } from "../support/session";
import type { Row } from "./row";

export const isTab = ({ route }: Row) => routes[route]?.kind === "tab";

/** What is stored when the app starts for a row. Under a card lies the tools tab, where nothing is loading. */
export async function storedFor(row: Row, origin: string, slices: Slices = {}) {
  const common = { initTabKey: isTab(row) ? row.route : "Tools", ...row.stored?.common, ...slices.common };
  const state = { ...row.stored, ...slices, common };
  return row.user ? sessionOf(origin, row.user, state) : signedOut(state);
}
