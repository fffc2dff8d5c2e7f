// What the blocks of the rule editor are made of.

import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { space } from "@/common";
import { IconButton, Picture, Press, RowGroup, Text } from "@/components";
import type { LinkageDraft } from "./linkageDraft";

export interface DraftProps {
  draft: LinkageDraft;
  onChange: (changed: Partial<LinkageDraft>) => void;
}

/** Rows on one card, under a heading with pictures. */
export function RuleBlock({ title, icons, children }: { title: string; icons: PictureKey[]; children: ReactNode }) {
  return (
    <>
      <View style={styles.heading}>
        {icons.map((icon) => (
          <Picture key={icon} name={icon} size={18} tint="themeColor" />
        ))}
        <Text role="heading" aria-level={2} bold>
          {title}
        </Text>
      </View>
      <RowGroup>{children}</RowGroup>
    </>
  );
}

interface EntryRowProps {
  title: string;
  detail?: string;
  onPress: () => void;
  onDelete: () => void;
}

/** One device or threshold of the rule, with a bin at its end. */
export function EntryRow({ title, detail = "", onPress, onDelete }: EntryRowProps) {
  return (
    <View style={styles.row}>
      <Press label={`${title} ${detail}`.trim()} onPress={onPress} style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text tone="textSub" style={styles.detail}>
          {detail}
        </Text>
      </Press>
      <IconButton icon="GarbageDelete" label={`删除${title}`} size={18} tint="textSub" onPress={onDelete} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    marginTop: space.xl,
    marginBottom: space.s,
    paddingHorizontal: space.xs,
  },
  row: { flexDirection: "row", paddingLeft: space.l },
  texts: { flex: 1, flexDirection: "row", alignItems: "center", gap: space.s },
  title: { flexShrink: 1 },
  detail: { flexGrow: 1, flexShrink: 0, textAlign: "right" },
});
