import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { pixel, radius, rem, space, touch } from "@/common/layout";
import { type ColorName, themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

interface DialogButton {
  text: string;
  tone?: ColorName;
  bold?: boolean;
  onPress?: () => void;
}

export interface DialogBoxProps {
  title?: string;
  content?: string | null;
  /** Stands under the message: a field, further buttons. */
  extras?: ReactNode;
  buttons: DialogButton[];
}

/** The box of every centred dialog: words above, buttons below; more than two buttons are stacked. */
export function DialogBox({ title, content, extras, buttons }: DialogBoxProps) {
  const styles = useStyles();
  const inRow = buttons.length <= 2;
  return (
    <View style={styles.box}>
      <ScrollView contentContainerStyle={styles.words} keyboardShouldPersistTaps="handled" bounces={false}>
        {!!title && (
          <Text size="title" bold center role="heading">
            {title}
          </Text>
        )}
        {!!content && (
          <Text size="lead" tone="textSub" center style={styles.content}>
            {content}
          </Text>
        )}
        {!!extras && <View style={styles.extras}>{extras}</View>}
      </ScrollView>
      <View style={inRow && styles.row}>
        {buttons.map(({ text, tone = "textActive", bold, onPress }, place) => (
          <Press
            key={text}
            label={text}
            once
            style={[styles.button, inRow && styles.share, inRow && place > 0 && styles.second]}
            onPress={() => onPress?.()}
          >
            <Text size="lead" tone={tone} bold={bold}>
              {text}
            </Text>
          </Press>
        ))}
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  box: { width: rem(295), flexShrink: 1, borderRadius: radius.l, backgroundColor: color.modal },
  words: { padding: space.xl, gap: space.s },
  content: { lineHeight: rem(22) },
  extras: { marginTop: space.xs, gap: space.s },
  row: { flexDirection: "row" },
  button: {
    height: touch(50),
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: pixel,
    borderColor: color.hairline,
  },
  share: { flex: 1 },
  second: { borderLeftWidth: pixel },
}));
