import { withQuery } from "../request/address";

/** An address below a base from the settings, which may or may not end in a slash. */
export const below = (base: string, path: string) => `${base.replace(/\/$/, "")}/${path}`;

/** Reads a JSON file of the update servers, past every cache and without our token. It throws on any failure. */
export async function readPublished<Content>(address: string): Promise<Content> {
  const answer = await fetch(withQuery(address, { v: Date.now() }));
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  const content = await answer.json();
  if (typeof content !== "object" || content === null) throw new Error("neither an object nor a list");
  return content;
}

/** The lines of a version's or a patch's change notes. */
export const linesOf = (description: unknown): string[] =>
  typeof description === "string" && description ? description.split(";") : [];
