const storageKey = (key: string) => `NativeStorage.${key}`;

export async function getPreference(key: string): Promise<string | null> {
  return localStorage.getItem(storageKey(key));
}

export async function setPreference(key: string, value: string): Promise<void> {
  if (value) localStorage.setItem(storageKey(key), value);
  else localStorage.removeItem(storageKey(key));
}
