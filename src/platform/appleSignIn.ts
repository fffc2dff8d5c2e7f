import {
  AppleAuthenticationCredentialState as CredentialState,
  getCredentialStateAsync,
  isAvailableAsync,
  AppleAuthenticationScope as Scope,
  signInAsync,
  AppleAuthenticationUserDetectionStatus as UserStatus,
} from "expo-apple-authentication";

export type AppleName = Partial<Record<"familyName" | "givenName" | "middleName" | "nickname", string | null>>;

export interface AppleAuthorization {
  user: string;
  /** Apple tells the name only the first time. */
  fullName: AppleName | null;
  identityToken: string;
  realUserStatus: "likelyReal" | "unknown" | "unsupported";
}

export interface AppleSignInKit {
  isSupported(): Promise<boolean>;
  /** Shows Apple's dialog; nothing when the user cancels it. */
  authorize(): Promise<AppleAuthorization | undefined>;
  credentialState(user: string): Promise<(typeof CREDENTIAL_STATES)[CredentialState]>;
}

function userStatusOf(status: UserStatus): AppleAuthorization["realUserStatus"] {
  if (status === UserStatus.LIKELY_REAL) return "likelyReal";
  // The library's enum names "unsupported" 0, but its native half sends 3.
  return status === UserStatus.UNKNOWN ? "unknown" : "unsupported";
}

const CREDENTIAL_STATES = {
  [CredentialState.AUTHORIZED]: "authorized",
  [CredentialState.NOT_FOUND]: "not found",
  [CredentialState.REVOKED]: "revoked",
  [CredentialState.TRANSFERRED]: "transferred",
} as const;

/** Sign in with Apple, which only iOS has. */
export const appleSignIn: AppleSignInKit = {
  isSupported: () => isAvailableAsync().catch(() => false),

  async authorize() {
    try {
      const { user, fullName, identityToken, realUserStatus } = await signInAsync({
        requestedScopes: [Scope.FULL_NAME],
      });
      return { user, fullName, identityToken: identityToken ?? "", realUserStatus: userStatusOf(realUserStatus) };
    } catch (failure) {
      if ((failure as { code?: string }).code === "ERR_REQUEST_CANCELED") return undefined;
      throw failure;
    }
  },

  credentialState: async (user) => CREDENTIAL_STATES[await getCredentialStateAsync(user)],
};
