import { useState } from "react";
import { View } from "react-native";
import { radius, space, textSize, themed, useColors } from "@/common";
import { Button, Input } from "@/components";

/** The text stays in the field when `onSend` answers false. */
export function DanmuInputer({ disabled, onSend }: { disabled: boolean; onSend: (text: string) => unknown }) {
  const styles = useStyles();
  const colors = useColors();
  const [text, setText] = useState("");

  const send = () => {
    if (text && onSend(text) !== false) setText("");
  };

  return (
    <View style={styles.bar}>
      <Input
        placeholder="输入弹幕评论"
        placeholderTextColor={disabled ? colors.textTip : colors.textMain}
        value={text}
        editable={!disabled}
        enterKeyHint="send"
        // Else Android covers a turned screen with an editor of its own.
        disableFullscreenUI
        onChangeText={setText}
        onSubmitEditing={send}
        style={styles.field}
      />
      <Button small title="发送" disabled={disabled} onPress={send} />
    </View>
  );
}

const useStyles = themed((color) => ({
  bar: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    paddingLeft: space.l,
    paddingRight: space.xs,
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: color.track,
    backgroundColor: color.mask,
  },
  field: { flex: 1, fontSize: textSize.body },
}));
