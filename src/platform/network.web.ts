export async function isOffline(): Promise<boolean> {
  return globalThis.navigator?.onLine === false;
}
