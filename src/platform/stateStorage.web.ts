const storageKey = (key: string) => `kolmira.${key}`;

/** Not IndexedDB: a page that is closed or reloaded does not wait for its last write there. */
export const stateStorage = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(storageKey(key)),
  set: async (key: string, value: string): Promise<void> => localStorage.setItem(storageKey(key), value),
};
