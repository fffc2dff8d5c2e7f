import { createContext, type ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { rem, space } from "@/common/layout";
import { Text } from "../base/Text";
import { ShadowBox } from "../surfaces/ShadowBox";

/** True on a block's card, where a field needs no frame of its own. */
export const OnBlockCard = createContext(false);

interface BlockProps {
  title?: string;
  /** A remark after the title, such as "(可选)". */
  titleTip?: string;
  /** Puts a red star after the title. */
  required?: boolean;
  /** At the right end of the heading: a text such as "12/500", or a button. */
  subTitle?: ReactNode;
  /** The content stands on the page itself, not on a card. */
  bare?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A titled group of rows or fields on one card. It brings the page margins along. */
export function Block({ title, titleTip, required, subTitle, bare, style, children }: BlockProps) {
  return (
    <View style={[styles.block, style]}>
      {title || subTitle ? (
        <View style={styles.heading}>
          {title ? (
            <Text role="heading" aria-level={2} bold style={styles.title}>
              {title}
            </Text>
          ) : null}
          {required && <Text tone="danger">*</Text>}
          {titleTip ? <Remark text={titleTip} /> : null}
          <View style={styles.end}>{typeof subTitle === "string" ? <Remark text={subTitle} /> : subTitle}</View>
        </View>
      ) : null}
      {bare ? (
        children
      ) : (
        <ShadowBox style={styles.card}>
          <OnBlockCard value>{children}</OnBlockCard>
        </ShadowBox>
      )}
    </View>
  );
}

const Remark = ({ text }: { text: string }) => (
  <Text size="caption" tone="textSub">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  block: { marginHorizontal: space.l, marginTop: space.l, gap: space.s },
  heading: {
    minHeight: rem(24),
    paddingHorizontal: space.xs,
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
  },
  title: { flexShrink: 1 },
  end: { marginLeft: "auto" },
  card: { overflow: "hidden" },
});
