import { createContext, use } from "react";
import { openRoutes } from "./container";

/** The key of the card or overlay that a component stands in. Tabs share that of their card; outside there is none. */
export const StackKey = createContext<string | undefined>(undefined);

/** Asks the navigator, not the last render, whether this screen is neither covered nor leaving. True outside screens. */
export function useOnTop(): () => boolean {
  const key = use(StackKey);
  return () => key === undefined || key === (openRoutes().at(-1)?.key ?? key);
}
