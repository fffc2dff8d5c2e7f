import * as SecureStore from "expo-secure-store";
import { APP_GROUP } from "./appGroup";

// The access group and the early unlock let the home-screen widget read the values while the phone is locked.
const options: SecureStore.SecureStoreOptions = {
  keychainService: "NativeStorage",
  accessGroup: APP_GROUP,
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

/** Reads a secret text from the system's key store; null when there is none. */
export const getPreference = (key: string): Promise<string | null> => SecureStore.getItemAsync(key, options);

/** Writes a secret text; the empty text removes it. */
export function setPreference(key: string, value: string): Promise<void> {
  return value ? SecureStore.setItemAsync(key, value, options) : SecureStore.deleteItemAsync(key, options);
}
