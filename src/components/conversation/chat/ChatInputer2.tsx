import { type Ref, useImperativeHandle } from "react";
import { PHOTO_SOURCES } from "@/common/media/picker";
import { showActionSheet } from "@/common/overlays";
import { useLatest } from "@/common/useLatest";
import type { ChatInputRecord } from "@/records";
import { BoardSpace } from "./BoardSpace";
import { BarButton, BoardButton, ChatInputBar, SendButton } from "./barParts";
import { EmojiPanel, PANEL_HEIGHT } from "./emojiBoards";
import { useComposer } from "./useComposer";

export interface ChatInputer2Handle {
  /** Closes the keyboard or the emoji panel. */
  dismiss(): void;
}

interface ChatInputer2Props {
  /** May answer false, at once or later, to keep the text in the field. */
  onSubmit?: (input: ChatInputRecord) => unknown;
  onInputerRise?: () => void;
  onInputerFall?: () => void;
  ref?: Ref<ChatInputer2Handle>;
}

/** The bar of a chat channel, for texts and photos. It stands last in a `Page` that does not scroll. */
export function ChatInputer2({ onSubmit, onInputerRise, onInputerFall, ref }: ChatInputer2Props) {
  const composer = useComposer();
  const latestSubmit = useLatest(onSubmit);

  const dismiss = () => {
    composer.hideEmoji();
    composer.hideKeyboard();
  };
  useImperativeHandle(ref, () => ({ dismiss }));

  const submit = async (input: ChatInputRecord) => {
    const outcome = latestSubmit.current?.(input);
    dismiss();
    return (await outcome) !== false;
  };

  const sendPhoto = () =>
    showActionSheet(PHOTO_SOURCES, { title: "取消" }, async (_, { open }) => {
      const { data } = await open();
      if (data) submit({ type: "image", content: data.path });
    });

  const buttons = (
    <>
      <BarButton label="发送图片" icon="AlbumIcon" onPress={sendPhoto} />
      <BoardButton offers={composer.board === "emoji" ? "keyboard" : "emoji"} composer={composer} />
      <SendButton
        busy={composer.sending}
        onPress={() => composer.send((content) => submit({ type: "text", content }))}
      />
    </>
  );

  return (
    <ChatInputBar composer={composer} buttons={buttons}>
      <BoardSpace
        board={composer.board}
        emojiHeight={PANEL_HEIGHT}
        onSettled={(board) => (board === "none" ? onInputerFall : onInputerRise)?.()}
      >
        <EmojiPanel onEmojiPress={composer.insert} onBackspacePress={composer.backspace} />
      </BoardSpace>
    </ChatInputBar>
  );
}
