import { Linking } from "react-native";

/** The link that started the app, if any. */
export const getStartLink = (): Promise<string | null> => Linking.getInitialURL().catch(() => null);

/** Reports each link that arrives while the app runs, until the returned function is called. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}
