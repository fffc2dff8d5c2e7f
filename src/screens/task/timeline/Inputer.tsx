import { useEffect, useRef, useState } from "react";
import { Keyboard, View } from "react-native";
import {
  Constants,
  pickPhoto,
  pixel,
  safePaddingBottom,
  showActionSheet,
  space,
  TOUCH,
  textSize,
  themed,
  toast,
  Utils,
  useInFlight,
  writeOrAsk,
} from "@/common";
import { Input } from "@/components";
import { BarButton, type HasArrived, SendButton, timeOfSending } from "@/components/conversation";
import type { TaskMessageRecord } from "@/records";

/** How long the keyboard may take to go, before a sheet rises in its place. */
const KEYBOARD_MS = 350;

const SOURCES = Constants.photo.map((title) => ({ title }));

interface InputerProps {
  /** Answers whether the message has arrived. `firstTry` is when a text was first sent that is now sent again. */
  onSend: (message: TaskMessageRecord, firstTry?: number) => Promise<boolean>;
  /** By it a text whose answer was lost leaves the field after all. */
  hasArrived: HasArrived;
}

/** Adds texts and photos to a timeline. */
export function Inputer({ onSend, hasArrived }: InputerProps) {
  const styles = useStyles();
  const [text, setText] = useState("");
  const sheetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(sheetTimer.current), []);

  /** The text that has come back into the field, and when it was first sent. Once the user types, the field is theirs. */
  const returned = useRef({ text: "", since: 0 });
  useEffect(() => {
    if (text && text === returned.current.text && hasArrived(text, returned.current.since)) setText("");
  });
  const onType = (typed: string) => {
    returned.current.text = "";
    setText(typed);
  };

  const [sendText, sending] = useInFlight(async () => {
    Keyboard.dismiss();
    if (text === "") return;
    setText("");
    // Any of its tries may be the one that arrives.
    const firstTry = text === returned.current.text ? returned.current.since : undefined;
    const since = firstTry ?? timeOfSending();
    if (await onSend({ type: "text", detail: text }, firstTry)) return;
    returned.current = { text, since };
    setText((typedSince) => typedSince || text);
  });

  const sendPhoto = async (source: number) => {
    const path = await pickPhoto(source === 0 ? Utils.openCamera : Utils.openPicker);
    if (!path) return;
    const stored = await writeOrAsk(() => Utils.uploadToAliyunOSS(path), { onRefused: () => toast("图片上传失败") });
    if (stored) await onSend({ type: "image", detail: stored.data });
  };

  const onAlbumPress = () => {
    Keyboard.dismiss();
    clearTimeout(sheetTimer.current);
    sheetTimer.current = setTimeout(() => showActionSheet(SOURCES, { title: "取消" }, sendPhoto), KEYBOARD_MS);
  };

  return (
    <View style={styles.bar}>
      <View style={styles.pill}>
        <Input
          placeholder="可发送消息，不可删除记录"
          enterKeyHint="send"
          value={text}
          onChangeText={onType}
          onSubmitEditing={() => sendText()}
          style={styles.field}
        />
        <BarButton label="选择图片" icon="AlbumIcon" onPress={onAlbumPress} />
      </View>
      <SendButton busy={sending} onPress={() => sendText()} />
    </View>
  );
}

const useStyles = themed((color) => ({
  bar: {
    flexDirection: "row",
    padding: space.s,
    paddingLeft: space.l,
    paddingBottom: space.s + safePaddingBottom,
    borderTopWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.nav,
  },
  pill: {
    flex: 1,
    flexDirection: "row",
    paddingLeft: space.l,
    paddingRight: space.xs,
    borderRadius: TOUCH / 2,
    backgroundColor: color.fill,
  },
  field: { flex: 1, fontSize: textSize.body },
}));
