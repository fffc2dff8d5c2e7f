import { BackHandler } from "react-native";

/**
 * Hands every press of the back key to `onBack`, which answers false to let the system have it.
 * The newest listener is asked first, so call this after the navigation container has mounted.
 */
export function listenForBack(onBack: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", onBack);
  return () => subscription.remove();
}
