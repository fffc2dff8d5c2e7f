import { ecb } from "@noble/ciphers/aes.js";

/** Reads Base64 of AES-128 ciphertext (ECB, PKCS#7) as text; throws when the key does not fit. */
export function decryptText(base64: string, key: string): string {
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  return new TextDecoder().decode(ecb(new TextEncoder().encode(key)).decrypt(bytes));
}
