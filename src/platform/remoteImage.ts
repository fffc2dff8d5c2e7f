import { Image } from "expo-image";

export { Image as RemoteImage };

/** Fetches a picture ahead of its use, and answers whether it came. */
export const fetchRemoteImage = (uri: string): Promise<boolean> => Image.prefetch(uri).catch(() => false);

/** Deletes all pictures that the phone keeps to show them faster. */
export function forgetRemoteImages(): void {
  void Image.clearMemoryCache();
  void Image.clearDiskCache();
}
