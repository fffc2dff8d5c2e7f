import { version } from "../constants/build";

/** At most one is true: a higher major or minor number, or only a higher patch number. */
interface VersionCheckResult {
  functionUpdate: boolean;
  patchUpdate: boolean;
}

/** Whether an offered version is newer than the installed one. A missing part is neither higher nor equal. */
export function compareVersion(offered: string, installed = version): VersionCheckResult {
  const part = (text: string, place: number) => Number.parseInt(text.split(".")[place] ?? "", 10);
  const lead = (place: number) => part(offered, place) - part(installed, place);
  const [major, minor, patch] = [lead(0), lead(1), lead(2)];
  return {
    functionUpdate: major > 0 || (major === 0 && minor > 0),
    patchUpdate: major === 0 && minor === 0 && patch > 0,
  };
}
