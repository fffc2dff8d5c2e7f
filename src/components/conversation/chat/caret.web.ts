import type { TextInput } from "react-native";

export const placeCaret = (input: TextInput, position: number) =>
  (input as unknown as HTMLTextAreaElement).setSelectionRange(position, position);

/** Props for a button that must not take the caret out of the field. */
export const leavesCaret = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

/** The style of a field that grows with its text. */
export const growing = { fieldSizing: "content" };
