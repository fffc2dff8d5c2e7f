import { Validations } from "@/common";
import type { AppleName } from "@/platform/appleSignIn";

/** The name that an account made through Apple starts with. A Western name ends with a blank, as the server knows it. */
export function appleDisplayName(name: AppleName | null): string {
  const { nickname, givenName, middleName, familyName } = name ?? {};
  if (nickname) return nickname;
  if (!givenName) return "";
  if (Validations.china(givenName)) return (familyName ?? "") + givenName;
  return [givenName, middleName, familyName].map((part) => (part ? `${part} ` : "")).join("");
}
