import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { rem, space, TOUCH } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { RowArrow } from "../rows/RowArrow";
import { Line } from "./Line";

interface SectionProps {
  title?: string;
  /** Stands at the right end of the heading. */
  accessory?: ReactNode;
  /** Nothing stands above it, so it needs no line. */
  first?: boolean;
  /** Its content lies on cards, which set it apart without a line. */
  cards?: boolean;
  children?: ReactNode;
}

/** One block of a page: a line, a heading and the content, within the page margins. */
export function Section({ title, accessory, first, cards, children }: SectionProps) {
  return (
    <View style={[styles.section, first && styles.first]}>
      {!first && !cards && <Line />}
      {title === undefined ? (
        <View style={styles.noHeading} />
      ) : (
        <View style={styles.heading}>
          <Picture name="ItemIcon" size={14} />
          <Text role="heading" aria-level={2} size="lead" bold numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {accessory}
        </View>
      )}
      {children}
    </View>
  );
}

/** The way from a section's heading to more of the same, such as "更多". */
export function SectionLink({ title, onPress }: { title: string; onPress: () => unknown }) {
  return (
    <Press label={title} onPress={() => onPress()} style={styles.link}>
      <Text tone="textSub">{title}</Text>
      <RowArrow />
    </Press>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: space.l, paddingTop: space.l },
  first: { paddingTop: 0 },
  noHeading: { height: rem(16) },
  heading: { height: TOUCH, marginVertical: space.xs, flexDirection: "row", alignItems: "center", gap: space.s },
  title: { flex: 1 },
  link: { height: TOUCH, paddingLeft: space.s, flexDirection: "row", alignItems: "center", gap: space.s },
});
