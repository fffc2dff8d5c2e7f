/** Reads Base64 of AES-128 ciphertext (ECB, PKCS#7) as text; throws when the key does not fit. */
export async function decryptText(base64: string, key: string): Promise<string> {
  // Fetched with the first upload, not at the start of the app.
  const { ecb } = await import("@noble/ciphers/aes.js");
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  return new TextDecoder().decode(ecb(new TextEncoder().encode(key)).decrypt(bytes));
}
