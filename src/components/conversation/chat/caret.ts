import type { TextInput } from "react-native";

export const placeCaret = (input: TextInput, position: number) => input.setSelection(position, position);

/** Props for a button that must not take the caret out of the field. On a phone none does. */
export const leavesCaret = {};

/** The style of a field that grows with its text. On a phone every field of several lines does. */
export const growing = {};
