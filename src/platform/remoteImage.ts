import { Image } from "expo-image";

export { Image as RemoteImage };

/** Deletes all pictures that the phone keeps to show them faster. */
export function forgetRemoteImages(): void {
  void Image.clearMemoryCache();
  void Image.clearDiskCache();
}
