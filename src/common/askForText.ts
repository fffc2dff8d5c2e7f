import type { TextInputProps } from "react-native";
import { alert } from "./overlays";
import { perSession } from "./request/session";

/** What could not be saved, by the question that it answered. */
const unsaved = perSession(() => new Map<string, string | undefined>());

/** Asks for a line of text and saves it. When `save` answers false, the same question next opens with that text. */
export function askForText(
  title: string,
  content: string | null,
  prompt: TextInputProps,
  save: (text?: string) => unknown,
): void {
  const question = JSON.stringify([title, prompt.defaultValue]);
  const drafts = unsaved();
  const defaultValue = drafts.get(question) || prompt.defaultValue;
  drafts.delete(question);

  const onPress = async (text?: string) => {
    if ((await save(text)) === false) drafts.set(question, text);
  };
  alert(title, content, [null, { onPress }], { prompt: { ...prompt, defaultValue } });
}
