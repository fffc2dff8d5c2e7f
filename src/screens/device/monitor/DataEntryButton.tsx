import type { ReactNode } from "react";
import { View } from "react-native";
import type { PictureKey } from "@/assets";
import { radius, space, themed, touch } from "@/common";
import { Picture, Press, RowArrow, Text } from "@/components";

interface DataEntryButtonProps {
  title: string;
  icon?: PictureKey;
  disabled?: boolean;
  onPress: () => unknown;
}

/** Leads to a screen of data; two stand in a row of `DataEntries`. */
export function DataEntryButton({ title, icon, disabled, onPress }: DataEntryButtonProps) {
  const styles = useStyles();
  const tone = disabled ? "textTip" : "textMain";
  return (
    <Press label={title} disabled={disabled} onPress={() => onPress()} style={styles.button}>
      {icon && <Picture name={icon} size={18} tint={tone} />}
      <Text tone={tone} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <RowArrow />
    </Press>
  );
}

export function DataEntries({ children }: { children: ReactNode }) {
  return <View style={useStyles().entries}>{children}</View>;
}

const useStyles = themed((color) => ({
  entries: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: space.s },
  button: {
    width: "48.5%",
    height: touch(48),
    paddingHorizontal: space.l,
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: color.hairline,
  },
  title: { flex: 1 },
}));
