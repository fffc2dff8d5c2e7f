import type { ReactNode } from "react";
import { View } from "react-native";
import { radius, space, themed, windowWidth } from "@/common";
import { IconButton, Text } from "@/components";

interface DialogCardProps {
  title: string;
  /** Stands before the title. */
  emblem?: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

/** The card of the scanner's two dialogs: as wide as a page, with a title and a cross. */
export function DialogCard({ title, emblem, onClose, children }: DialogCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {emblem}
        <Text role="heading" size="title" bold style={styles.title}>
          {title}
        </Text>
        <IconButton icon="IconXSmall" label="关闭" size={18} tint="textSub" onPress={() => onClose()} />
      </View>
      {children}
    </View>
  );
}

const useStyles = themed((color) => ({
  card: { width: windowWidth - 2 * space.l, flexShrink: 1, borderRadius: radius.l, backgroundColor: color.modal },
  head: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.s, paddingLeft: space.l },
  title: { flex: 1 },
}));
