// A month of a device's minutes is one answer of 7 MB. Parsed in one piece, it would freeze the screen.
import { letScreenAnswer } from "../utils/calls";

const LETTERS_AT_ONCE = 750_000;
const LIST_START = /"data_list"\s*:\s*\[/;
/** Holds the place of the rows that were taken out of the text. */
const PLACEHOLDER = "rows read before";

/**
 * The whole rows in about so many letters from `start` on, and where the next row starts. A cut that falls
 * inside a text, inside a row or behind the list leaves no valid JSON, and then there is no slice.
 */
function sliceAt(text: string, start: number, letters: number) {
  const end = text.indexOf("},{", start + letters) + 1;
  if (end === 0) return undefined;
  try {
    return { rows: JSON.parse(`[${text.slice(start, end)}]`) as unknown[], next: end + 1 };
  } catch {
    return undefined;
  }
}

/** What `JSON.parse` gives, but a long `data.data_list` is read in slices, between which the screen answers. */
export async function parseAnswer(text: string, letters = LETTERS_AT_ONCE): Promise<unknown> {
  const opening = text.length > letters && LIST_START.exec(text);
  if (!opening) return JSON.parse(text);

  const head = text.slice(0, opening.index + opening[0].length);
  let [rows, start] = [[] as unknown[], head.length];
  for (let slice = sliceAt(text, start, letters); slice; slice = sliceAt(text, start, letters)) {
    [rows, start] = [rows.concat(slice.rows), slice.next];
    await letScreenAnswer();
  }
  if (rows.length === 0) return JSON.parse(text);

  const body = JSON.parse(`${head}"${PLACEHOLDER}",${text.slice(start)}`);
  const rest: unknown[] | undefined = body.data?.data_list;
  // It was another list of that name.
  if (rest?.[0] !== PLACEHOLDER) return JSON.parse(text);
  body.data.data_list = rows.concat(rest.slice(1));
  return body;
}
