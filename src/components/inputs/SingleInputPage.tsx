import { useRef, useState } from "react";
import { StyleSheet, type TextInput } from "react-native";
import { rem, space } from "@/common/layout";
import { useInFlight } from "@/common/loading/useInFlight";
import { useNav, useParams } from "@/common/navigation";
import { write } from "@/common/request";
import { IconButton } from "../buttons/IconButton";
import { NavButton } from "../frame/NavButton";
import { Page } from "../frame/Page";
import { ShadowBox } from "../surfaces/ShadowBox";
import { Input } from "./Input";

export function SingleInputPage() {
  const { title, placeHolder, oldValue, maxLength = 50, networkRequest } = useParams("SingleInputPage").data;
  const { close } = useNav();
  const field = useRef<TextInput>(null);
  const [text, setText] = useState(oldValue ?? "");
  const value = text.trim();
  const changed = value !== "" && value !== oldValue && text !== oldValue;

  const [finish] = useInFlight(async () => {
    if (changed && (await write(networkRequest(value)))) close();
  });

  const clear = () => {
    setText("");
    field.current?.focus();
  };

  return (
    <Page title={title} padded right={<NavButton label="完成" bold disabled={!changed} onPress={finish} />}>
      <ShadowBox style={styles.row}>
        <Input
          ref={field}
          label={title}
          placeholder={placeHolder}
          value={text}
          maxLength={maxLength}
          returnKeyType="done"
          onChangeText={setText}
          onSubmitEditing={() => finish()}
          style={styles.input}
        />
        {text !== "" && <IconButton icon="IconCloseFill" label="清空" size={18} tint="textTip" onPress={clear} />}
      </ShadowBox>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingLeft: space.l, paddingRight: space.xs },
  input: { flex: 1, height: rem(52) },
});
