function parseForm(bytes: Buffer, type: string) {
  const boundary = /boundary="?([^";]+)/.exec(type)?.[1];
  if (!boundary) return { bytes: bytes.length };
  const form: Record<string, unknown> = {};
  // Latin-1 keeps one character for each byte, so files survive the splitting.
  for (const part of bytes.toString("latin1").split(`--${boundary}`).slice(1, -1)) {
    const headEnd = part.indexOf("\r\n\r\n");
    const head = part.slice(0, headEnd);
    const value = Buffer.from(part.slice(headEnd + 4, -2), "latin1");
    const name = /\bname="([^"]*)"/.exec(head)?.[1] ?? "";
    const file = /filename="([^"]*)"/.exec(head)?.[1];
    form[name] = file === undefined ? value.toString() : { file, bytes: value.length };
  }
  return form;
}

export function parseJsonOrText(bytes: Buffer): unknown {
  try {
    return JSON.parse(bytes.toString());
  } catch {
    return bytes.toString();
  }
}

/** A body as handlers and the log see it: JSON, text, form fields, or just its size. */
export function parseBody(bytes: Buffer, type = ""): unknown {
  if (bytes.length === 0) return null;
  if (type.startsWith("multipart/form-data")) return parseForm(bytes, type);
  return /json|text|urlencoded/.test(type) ? parseJsonOrText(bytes) : { bytes: bytes.length };
}
