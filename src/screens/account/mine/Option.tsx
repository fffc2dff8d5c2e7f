import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space } from "@/common";
import { AnimatedBadge, Picture, ShadowBox, Text } from "@/components";

interface OptionProps {
  title: string;
  description: string;
  icon: PictureKey;
  /** Something new waits behind the card. */
  badge: boolean;
  onPress: () => void;
}

/** An entry card of the own page, half a row wide. */
export function Option({ title, description, icon, badge, onPress }: OptionProps) {
  return (
    <ShadowBox label={title} readsTexts onPress={onPress} style={styles.card}>
      <View style={styles.icon}>
        <Picture name={icon} size={36} label={badge ? "有新消息" : undefined} />
        <AnimatedBadge visible={badge} animation="bounce" style={styles.badge} />
      </View>
      <Text size="lead" bold>
        {title}
      </Text>
      <Text size="caption" tone="textSub" numberOfLines={2}>
        {description}
      </Text>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { width: rem(163.5), padding: space.l, paddingRight: space.xs, gap: space.xs },
  icon: { alignSelf: "flex-start", marginBottom: space.s },
  badge: { position: "absolute", top: rem(-2), right: rem(-2) },
});
