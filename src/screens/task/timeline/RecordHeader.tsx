import { View } from "react-native";
import { space, themed } from "@/common";
import { Picture, Press, Section, Spinner, Text } from "@/components";

/** Stays at the top while the timeline scrolls under it. */
export function RecordHeader({ busy, onRefresh }: { busy: boolean; onRefresh: () => unknown }) {
  const styles = useStyles();
  const button = (
    <Press label="刷新动态" aria-busy={busy} onPress={() => onRefresh()} style={styles.button}>
      {busy ? <Spinner aria-hidden size="small" /> : <Picture name="RefreshIcon" size={16} />}
      <Text tone="themeColor">刷新动态</Text>
    </Press>
  );
  return (
    <View style={styles.strip}>
      <Section first title="任务动态记录" accessory={button} />
    </View>
  );
}

const useStyles = themed((color) => ({
  strip: { backgroundColor: color.backgroundMain },
  button: { flexDirection: "row", alignItems: "center", gap: space.xs },
}));
