import { bytesOfBase64 } from "../base64";

/** Reads Base64 of AES-128 ciphertext (ECB, PKCS#7) as text; throws when the key does not fit. */
export async function decryptText(base64: string, key: string): Promise<string> {
  // Fetched with the first upload, not at the start of the app.
  const { ecb } = await import("@noble/ciphers/aes.js");
  const bytes = bytesOfBase64(base64);
  return new TextDecoder().decode(ecb(new TextEncoder().encode(key)).decrypt(bytes));
}
