import NetInfo from "@react-native-community/netinfo";

// Left to itself, the library calls a foreign host every minute to see whether there is internet.
NetInfo.configure({ reachabilityShouldRun: () => false, shouldFetchWiFiSSID: true });

/** Whether the phone has no connection of any kind. */
export async function isOffline(): Promise<boolean> {
  const state = await NetInfo.fetch().catch(() => null);
  return state?.type === "none";
}
