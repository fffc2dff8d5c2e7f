import type { ReactNode } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { pixel, rem, space, TOUCH, themed } from "@/common";
import { Press, Text } from "@/components";

export interface Option {
  name: string;
  id: number | string;
}

export const ALL: Option = { name: "全部", id: -1 };

interface FilterOptionListProps {
  list: readonly Option[];
  selected: number;
  onSelect: (option: Option, index: number) => void;
}

export function FilterOptionList({ list, selected, onSelect }: FilterOptionListProps) {
  const styles = useStyles();
  return (
    <ScrollView role="radiogroup" style={styles.list}>
      {list.map((option, index) => (
        <Press
          key={option.id}
          role="radio"
          aria-checked={index === selected}
          label={option.name}
          onPress={() => onSelect(option, index)}
          style={styles.option}
        >
          <Text tone={index === selected ? "textActive" : "textSub"} bold={index === selected} numberOfLines={1}>
            {option.name}
          </Text>
        </Press>
      ))}
    </ScrollView>
  );
}

/** Hangs under a bar of 44 points and dims all below it; a tap there asks to close. */
export function DropDown({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.backdrop}>
      <View style={styles.content}>{children}</View>
      <Pressable role="button" aria-label="收起筛选" onPress={onClose} style={styles.rest} />
    </View>
  );
}

const useStyles = themed((color) => ({
  list: { maxHeight: rem(220), borderTopWidth: pixel, borderColor: color.hairline },
  option: { paddingHorizontal: space.l, justifyContent: "center" },
  backdrop: { position: "absolute", top: TOUCH, bottom: 0, left: 0, right: 0, backgroundColor: color.mask },
  content: { backgroundColor: color.nav },
  rest: { flex: 1 },
}));
