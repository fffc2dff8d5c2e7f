import { Linking } from "react-native";

/** The page's address. A link to something in the app is taken out of it, or each reload would open that again. */
export function getStartLink(): Promise<string | null> {
  if (globalThis.location?.pathname.startsWith("/app/")) history.replaceState(history.state, "", "/");
  return Linking.getInitialURL();
}

/** None arrives: a browser opens every link in a page of its own. */
export const onLink = () => () => {};
