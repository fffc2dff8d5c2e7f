import { Directory, File, Paths } from "expo-file-system";

const pickerFolder = () => new Directory(Paths.cache, "ImagePicker");

const uriOf = (path: string) => (path.startsWith("/") ? `file://${path}` : path);

/** A picked file as the body of a request. Given only its address, the native side reads the file itself. */
export const contentOf = (path: string) => ({ uri: uriOf(path) }) as unknown as Blob;

/** Deletes one of the picker's temporary files, or all of them. Files elsewhere are left alone. */
export function cleanTempFile(path?: string): void {
  try {
    const folder = pickerFolder();
    const doomed = path ? new File(folder, Paths.basename(path)) : folder;
    if (doomed.exists) doomed.delete();
  } catch {
    // The system empties its cache by itself in the end.
  }
}
