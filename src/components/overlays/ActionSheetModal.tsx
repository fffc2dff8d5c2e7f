import { ScrollView, View } from "react-native";
import { pixel, radius, safePaddingBottom, space, touch } from "@/common/layout";
import { useParams } from "@/common/navigation";
import type { SheetAction } from "@/common/overlays";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { PopView } from "./PopView";
import { useOverlay } from "./useOverlay";

export function ActionSheetModal() {
  const { items, cancelItem, callback } = useParams("ActionSheetModal");
  const { frame, leave } = useOverlay();
  const styles = useStyles();

  return (
    <PopView {...frame} label="选择操作" style={styles.sheet}>
      <ScrollView style={styles.block} bounces={false}>
        {items.map((item, index) => (
          <ActionSheetItem
            // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat, and the items never move
            key={index}
            {...item}
            divided={index > 0}
            onPress={() => leave(() => callback?.(index, item))}
          />
        ))}
      </ScrollView>
      <View style={styles.block}>
        <ActionSheetItem {...cancelItem} onPress={leave} />
      </View>
    </PopView>
  );
}

function ActionSheetItem({
  title,
  kind,
  color,
  divided,
  onPress,
}: SheetAction & { divided?: boolean; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Press label={title} style={[styles.row, divided && styles.divided]} onPress={onPress}>
      <Text
        size="lead"
        tone={kind === "danger" ? "danger" : "textMain"}
        bold
        center
        numberOfLines={1}
        style={!!color && { color }}
      >
        {title}
      </Text>
    </Press>
  );
}

const useStyles = themed((color) => ({
  sheet: {
    gap: space.s,
    paddingHorizontal: space.s,
    paddingBottom: safePaddingBottom || space.s,
    backgroundColor: "transparent",
  },
  block: { borderRadius: radius.l, backgroundColor: color.modal },
  row: { height: touch(48), paddingHorizontal: space.l, justifyContent: "center" },
  divided: { borderTopWidth: pixel, borderColor: color.hairline },
}));
