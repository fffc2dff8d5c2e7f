import type { AppleSignInKit } from "./appleSignIn";

export const appleSignIn: AppleSignInKit = {
  isSupported: async () => false,
  authorize: async () => undefined,
  credentialState: async () => "not found",
};
