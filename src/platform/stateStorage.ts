import { SQLiteStorage } from "expo-sqlite/kv-store";

/** A database of its own: while the map stores its points in `kv`, any other write there fails. */
const storage = new SQLiteStorage("state");

export const stateStorage = {
  get: (key: string): Promise<string | null> => storage.getItemAsync(key),
  set: (key: string, value: string): Promise<void> => storage.setItemAsync(key, value),
};
