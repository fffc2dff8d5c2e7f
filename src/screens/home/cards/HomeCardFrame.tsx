import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { space, TOUCH } from "@/common";
import { Picture, ShadowBox, Text } from "@/components";

interface HomeCardFrameProps {
  title: string;
  subTitle?: string;
  /** Stands at the right end of the title row. */
  accessory?: ReactNode;
  /** The body gets no card of its own and runs from edge to edge. */
  withoutShadow?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The title row and the body of a card on a board, with its margins. */
export function HomeCardFrame(props: HomeCardFrameProps) {
  const { title, subTitle, accessory, withoutShadow, contentContainerStyle, children } = props;
  return (
    <View role="group" aria-label={title} style={styles.frame}>
      <View style={styles.header}>
        <Picture name="ItemIcon" size={12} />
        <Text role="heading" aria-level={2} size="lead" bold>
          {title}
        </Text>
        <Text tone="textSub" numberOfLines={1} style={styles.subTitle}>
          {subTitle}
        </Text>
        {accessory}
      </View>
      {withoutShadow ? (
        <View style={contentContainerStyle}>{children}</View>
      ) : (
        <ShadowBox style={[styles.card, contentContainerStyle]}>{children}</ShadowBox>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: space.l },
  header: { height: TOUCH, flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  subTitle: { flex: 1 },
  card: { marginHorizontal: space.l },
});
