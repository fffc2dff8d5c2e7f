import { File, Paths } from "expo-file-system";
import { Platform } from "react-native";
import { APP_GROUP } from "./appGroup";

export const hasWidget: boolean = true;

export type WidgetWrite = "done" | "noFolder" | "failed";

/** Replaces a file in the folder that the home-screen widget reads. */
export function writeWidgetFile(name: string, text: string): WidgetWrite {
  try {
    const folder = Platform.OS === "ios" ? Paths.appleSharedContainers[APP_GROUP] : Paths.document;
    if (!folder) return "noFolder";
    new File(folder, name).write(text);
    return "done";
  } catch {
    return "failed";
  }
}
