import { View } from "react-native";
import { pixel, rem, space, touch } from "@/common/layout";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { IconButton } from "../buttons/IconButton";

interface SheetHeadProps {
  title?: string;
  onCancel?: () => void;
  onConfirm?: () => void;
  /** A cross at the right, for a sheet whose confirming button stands elsewhere. */
  onClose?: () => void;
  cancelText?: string;
  confirmText?: string;
  /** Dims the confirming button. */
  disabled?: boolean;
}

/** The top row of every sheet: "取消", a title, "确定". A button without a handler is left out. */
export function SheetHead(props: SheetHeadProps) {
  const { title, onCancel, onConfirm, onClose, cancelText = "取消", confirmText = "确定", disabled } = props;
  const styles = useStyles();
  return (
    <View style={styles.head}>
      <View style={styles.side}>
        {onCancel && (
          <Press label={cancelText} style={styles.button} onPress={() => onCancel()}>
            <Text size="lead" tone="textSub">
              {cancelText}
            </Text>
          </Press>
        )}
      </View>
      <Text size="lead" bold center numberOfLines={1} role={title ? "heading" : undefined} style={styles.title}>
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>
        {onClose && (
          <IconButton
            icon="IconXSmall"
            label="关闭"
            size={18}
            tint="textSub"
            style={styles.button}
            onPress={() => onClose()}
          />
        )}
        {onConfirm && (
          <Press label={confirmText} disabled={disabled} style={styles.button} onPress={() => onConfirm()}>
            <Text size="lead" tone={disabled ? "textTip" : "textActive"} bold>
              {confirmText}
            </Text>
          </Press>
        )}
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  head: { flexDirection: "row", alignItems: "center", borderBottomWidth: pixel, borderColor: color.hairline },
  side: { minWidth: rem(80), height: touch(48), flexDirection: "row" },
  right: { justifyContent: "flex-end" },
  button: { paddingHorizontal: space.l, justifyContent: "center" },
  title: { flex: 1 },
}));
