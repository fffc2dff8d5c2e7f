/** A text being written. Without a known cursor, edits happen at its end. */
export interface Draft {
  text: string;
  /** In UTF-16 units. */
  cursor?: number;
}

// Not every phone's engine has `Intl.Segmenter`. One character as a person sees it is a flag, or any sign
// with its accents, skin tone, tags, and the pictures that are joined to it.
const CHARACTER =
  /\p{Regional_Indicator}{2}|\r\n|.(?:\p{Mark}|\p{Emoji_Modifier}|[\u{E0020}-\u{E007F}]|\u200D\p{Extended_Pictographic}?)*/gsu;

const split = ({ text, cursor = text.length }: Draft) => [text.slice(0, cursor), text.slice(cursor)] as const;

const joined = (before: string, after: string): Draft => ({ text: before + after, cursor: before.length });

export function withInserted(draft: Draft, piece: string): Draft {
  const [before, after] = split(draft);
  return joined(before + piece, after);
}

/** Removes the whole character before the cursor. */
export function withBackspace(draft: Draft): Draft {
  const [before, after] = split(draft);
  const characters = before.match(CHARACTER) ?? [];
  return joined(characters.slice(0, -1).join(""), after);
}

/** Removes the first `length` units, and keeps the cursor at its place in the rest. */
export const withoutStart = ({ text, cursor }: Draft, length: number): Draft => ({
  text: text.slice(length),
  cursor: cursor && Math.max(0, cursor - length),
});
