import { withTimeLimit } from "@/platform/timeLimit";
import { withQuery } from "../request/address";

const TIME_LIMIT = 20_000;

/** Reads JSON from a server that must not get our token. It throws on any failure, and when time runs out. */
export const readJson = <Content>(address: string): Promise<Content> =>
  withTimeLimit(TIME_LIMIT, async (signal) => {
    const answer = await fetch(address, { signal });
    if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
    const content = await answer.json();
    if (typeof content !== "object" || content === null) throw new Error("neither an object nor a list");
    return content;
  });

/** Reads a file of the update servers, past every cache. */
export const readPublished = <Content>(address: string) => readJson<Content>(withQuery(address, { v: Date.now() }));

/** The lines of a version's or a patch's change notes. */
export const linesOf = (description: unknown): string[] =>
  typeof description === "string" && description ? description.split(";") : [];
