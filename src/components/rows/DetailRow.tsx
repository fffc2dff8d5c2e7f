import type { ReactNode } from "react";
import { View } from "react-native";
import type { PictureKey } from "@/assets";
import { pixel, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { SwipeRow } from "../list/SwipeRow";
import { RowArrow } from "./RowArrow";
import { ROW_LAYOUT } from "./rowLayout";

export interface RowActions {
  onPress?: () => unknown;
  onDelete?: () => unknown;
}

interface DetailRowProps extends RowActions {
  picture: ReactNode;
  title: string;
  detail?: string;
  /** A control in the arrow's place; pressing it does not press the row. */
  control?: ReactNode;
  /** Shown on the delete button instead of its word. */
  deleteIcon?: PictureKey;
}

/** A picture, a title and a detail in a row that slides open to a delete button. */
export function DetailRow({ picture, title, detail, control, deleteIcon, onPress, onDelete }: DetailRowProps) {
  const styles = useStyles();
  return (
    <SwipeRow label={title} icon={deleteIcon} onDelete={onDelete}>
      <View style={styles.row}>
        <Press label={title} readsTexts onPress={() => onPress?.()} style={styles.target}>
          {picture}
          <View style={styles.texts}>
            <Text size="lead" numberOfLines={1}>
              {title}
            </Text>
            {detail ? (
              <Text size="caption" tone="textSub">
                {detail}
              </Text>
            ) : null}
          </View>
          {!control && <RowArrow />}
        </Press>
        {control}
      </View>
    </SwipeRow>
  );
}

const useStyles = themed((color) => ({
  row: { ...ROW_LAYOUT, borderBottomWidth: pixel, borderColor: color.hairline, backgroundColor: color.card },
  target: { flex: 1, flexDirection: "row", alignItems: "center", gap: space.m, paddingVertical: space.l },
  texts: { flex: 1, gap: space.xs },
}));
