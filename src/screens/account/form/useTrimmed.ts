import { useState } from "react";

/** The text of a field without the blanks around it, and its `onChangeText`. The field itself shows what was typed. */
export function useTrimmed(initial = "") {
  const [text, setText] = useState(initial);
  return [text.trim(), setText] as const;
}
