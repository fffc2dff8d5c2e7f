import { nativeApplicationVersion } from "expo-application";

/** The version of the installed app: three numbers with dots between them. */
export const appVersion = nativeApplicationVersion ?? "0.0.0";
