import { type Ref, useImperativeHandle, useState } from "react";
import { BoardSpace } from "./BoardSpace";
import { BarButton, BoardButton, ChatInputBar, SendButton } from "./barParts";
import { EmojiPicker, PICKER_HEIGHT } from "./emojiBoards";
import { type HasArrived, useComposer } from "./useComposer";
import { useResend } from "./useResend";

export interface ChatInputerHandle {
  hideEmojiPicker(): void;
}

interface ChatInputerProps {
  /** Shows an add button in place of "发送" while there is no text. */
  needOptionBtn?: boolean;
  placeholder?: string;
  /** Answers whether the text was sent; only then is it cleared. Limits of length are the screen's. */
  onSend?: (text: string) => Promise<boolean> | boolean;
  /** By it a text whose answer was lost leaves the bar after all. */
  hasArrived?: HasArrived;
  ref?: Ref<ChatInputerHandle>;
}

/** The bar for comments and letters, with pages of emoji. It stands last in a `Page` that does not scroll. */
export function ChatInputer({ needOptionBtn = true, placeholder, onSend, hasArrived, ref }: ChatInputerProps) {
  const composer = useComposer(hasArrived);
  const sendOrAsk = useResend();
  const [justSent, setJustSent] = useState(false);
  const { board, text } = composer;
  const offersKeyboard = board === "emoji" || (justSent && board === "none");

  useImperativeHandle(ref, () => ({ hideEmojiPicker: composer.hideEmoji }));

  const send = () =>
    composer.send(async (written) => {
      if (!written || !onSend || !(await sendOrAsk(written, onSend))) return false;
      composer.hideKeyboard();
      setJustSent(true);
      return true;
    });

  const buttons = (
    <>
      <BoardButton offers={offersKeyboard ? "keyboard" : "emoji"} composer={composer} />
      {needOptionBtn && !text ? (
        <BarButton label="更多" icon="InputAdd" onPress={offersKeyboard ? composer.showKeyboard : composer.showEmoji} />
      ) : (
        <SendButton busy={composer.sending} onPress={send} />
      )}
    </>
  );

  return (
    <ChatInputBar composer={composer} placeholder={placeholder} buttons={buttons}>
      <BoardSpace
        board={board}
        emojiHeight={PICKER_HEIGHT}
        onSettled={(open) => open === "keyboard" && setJustSent(false)}
      >
        <EmojiPicker onEmojiPress={composer.insert} onBackspacePress={composer.backspace} />
      </BoardSpace>
    </ChatInputBar>
  );
}
