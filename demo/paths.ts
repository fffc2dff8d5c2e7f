/** Splits a path: one closing slash is ignored, an empty segment inside counts. */
export const segmentsOf = (path: string) => path.replace(/\/$/, "").split("/");

/** In the pattern, `*` is one segment and `**` at the end any rest. */
export function matchesPattern(pattern: string, path: string) {
  const wanted = segmentsOf(pattern);
  const open = wanted.at(-1) === "**";
  if (open) wanted.pop();
  const segments = segmentsOf(path).slice(0, open ? wanted.length : undefined);
  return wanted.length === segments.length && wanted.every((part, index) => part === "*" || part === segments[index]);
}
