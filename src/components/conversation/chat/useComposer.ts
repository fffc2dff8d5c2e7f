import { useEffect, useRef, useState } from "react";
import { Keyboard, type TextInput, type TextInputProps } from "react-native";
import { useInFlight } from "@/common/loading/useInFlight";
import { serverNow } from "@/common/socket/serverClock";
import { placeCaret } from "./caret";
import { type Draft, withBackspace, withInserted, withoutStart } from "./draft";

/** What stands under the bar. */
export type Board = "none" | "keyboard" | "emoji";

export type Composer = ReturnType<typeof useComposer>;

/** Whether the page shows this text as one that the user has sent since that time, in epoch seconds. */
export type HasArrived = (text: string, since: number) => boolean;

/** The server's clock is known only to a second or so. */
export const timeOfSending = () => Math.floor(serverNow() / 1000) - 2;

/**
 * The state of a chat bar: its text and cursor, its open board, and one send at a time. A text whose answer was lost
 * leaves the bar when it turns out to have arrived.
 */
export function useComposer(hasArrived?: HasArrived) {
  const input = useRef<TextInput>(null);
  const draft = useRef<Draft>({ text: "" });
  const [text, setText] = useState("");
  const [board, setBoard] = useState<Board>("none");

  /**
   * The text on its way, for as long as the draft begins with it. Once the user changes it, or has it back and types on,
   * all of it is theirs.
   */
  const leaving = useRef("");
  /** When it was first sent: any of its tries may be the one that arrives. */
  const sentAt = useRef(0);

  const write = (next: Draft) => {
    if (!sending || !next.text.startsWith(leaving.current)) leaving.current = "";
    draft.current = next;
    setText(next.text);
  };

  // Android's back key hides the keyboard and leaves the focus where it is.
  useEffect(() => {
    const subscription = Keyboard.addListener("keyboardDidHide", () => input.current?.blur());
    return () => subscription.remove();
  }, []);

  const field = {
    ref: input,
    value: text,
    onChangeText: (typed) => write({ ...draft.current, text: typed }),
    onFocus: () => setBoard("keyboard"),
    onBlur: () => setBoard((open) => (open === "keyboard" ? "none" : open)),
    onSelectionChange({ nativeEvent: { selection } }) {
      // Each platform moves the caret in its own way when an emoji key changes the text: only the user's moves count.
      if (board !== "emoji") draft.current.cursor = selection.start === selection.end ? selection.start : undefined;
    },
  } satisfies TextInputProps & { ref: unknown };

  /** `deliver` answers whether the text was sent. */
  const [send, sending] = useInFlight(async (deliver: (text: string) => Promise<boolean>) => {
    if (leaving.current !== draft.current.text) sentAt.current = timeOfSending();
    leaving.current = draft.current.text;
    if (await deliver(leaving.current)) takeOut();
  });
  const takeOut = () => {
    const { length } = leaving.current;
    leaving.current = "";
    write(withoutStart(draft.current, length));
  };

  useEffect(() => {
    if (!sending && leaving.current && hasArrived?.(leaving.current, sentAt.current)) takeOut();
  });

  return {
    field,
    text,
    board,
    send,
    sending,
    insert: (emoji: string) => write(withInserted(draft.current, emoji)),
    backspace: () => write(withBackspace(draft.current)),
    showKeyboard() {
      const { text, cursor = text.length } = draft.current;
      input.current?.focus();
      if (input.current) placeCaret(input.current, cursor);
    },
    hideKeyboard: () => input.current?.blur(),
    showEmoji() {
      setBoard("emoji");
      input.current?.blur();
    },
    hideEmoji: () => setBoard((open) => (open === "emoji" ? "none" : open)),
  };
}
