import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { type Loaded, rem } from "@/common";
import { Button, Line, Picture, Press, RowArrow, Spinner, Text } from "@/components";

interface SectionProps {
  title?: string;
  /** Stands at the right end of the heading. */
  accessory?: ReactNode;
  children?: ReactNode;
}

/** One block of the sheet: a line, a heading and the content, within the page margins. */
export function Section({ title, accessory, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <Line />
      {title === undefined ? (
        <View style={styles.noHeading} />
      ) : (
        <View style={styles.heading}>
          <Picture name="ItemIcon" size={14} />
          <Text role="heading" size={16} bold numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {accessory}
        </View>
      )}
      {children}
    </View>
  );
}

export function SectionLink({ title, onPress }: { title: string; onPress: () => unknown }) {
  return (
    <Press label={title} guard={500} onPress={() => onPress()} style={styles.link}>
      <Text size={13} tone="textSub">
        {title}
      </Text>
      <RowArrow />
    </Press>
  );
}

interface SectionTipProps {
  load: Pick<Loaded<unknown>, "loading" | "error" | "reload">;
  text?: string;
}

/** Stands in a section without content: a spinner, the offer of another try, or `text` when there is simply none. */
export function SectionTip({ load, text }: SectionTipProps) {
  if (load.loading) return <Spinner style={styles.tip} />;
  return (
    <View style={styles.tip}>
      <Text size={13} tone="textSub">
        {load.error ? "加载失败" : text}
      </Text>
      {load.error ? <Button title="重试" kind="quiet" small onPress={load.reload} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: rem(16), paddingTop: rem(16) },
  noHeading: { height: rem(16) },
  heading: { height: rem(44), marginVertical: rem(6), flexDirection: "row", alignItems: "center", gap: rem(8) },
  title: { flex: 1 },
  link: { height: rem(44), paddingLeft: rem(8), flexDirection: "row", alignItems: "center", gap: rem(6) },
  tip: { height: rem(56), flexDirection: "row", alignItems: "center", justifyContent: "center", gap: rem(12) },
});
