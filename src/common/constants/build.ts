import { appVersion } from "@/platform/appVersion";
import { settings } from "@/platform/settings";

export const version = appVersion;
/** The script patch that the build itself contains. */
export const patchCode = 0;
/** What the systems and the app markets know the app by. */
export const packageId = "com.tavro.kolmira";
export const iosAppId = settings.iosAppId;
/** The address of the file that names the newest native version. */
export const checkUpdateURL = settings.versionFile;
/** Goes along as `v` to remote web pages, so that a new build loads them afresh. */
export const htmlVersion = "1.7.1";
