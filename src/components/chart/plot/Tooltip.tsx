import { View } from "react-native";
import { radius, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { Photo } from "../../images/Photo";
import { textWidth } from "../labels";
import type { ChartProps } from "../spec";
import type { Frame } from "./frame";
import { spokenRows, type TipRow } from "./reading";

const PHOTO = { width: 100, height: 75 };
const DOT = 8;
const OFF_LINE = 12;

interface TooltipProps extends Pick<ChartProps, "photo"> {
  rows: readonly TipRow[];
  frame: Frame;
  /** Where the crosshair stands; with `y` it is a cross. */
  x: number;
  y?: number;
  onPress?: () => void;
}

/** The crosshair, and beside it the values that it meets. It keeps within the chart. */
export function Tooltip({ rows, frame, x, y, photo, onPress }: TooltipProps) {
  const styles = useStyles();
  const { left, right, top, bottom, width } = frame;
  // Each box is aligned at the edge that it might pass, so that it needs no exact width.
  const within = (start: number, size: number) =>
    x > width / 2 ? { right: clamp(width - start - size, 0, width - size) } : { left: clamp(start, 0, width - size) };

  const widest = Math.max(...rows.map(({ name, value }) => textWidth(name + (value ?? "")) + (value ? 30 : 0)));
  const size = widest + 2 * space.s + (photo ? PHOTO.width + space.m : 0);
  const box = [styles.box, { top, maxWidth: width }, within(x > width / 2 ? x - OFF_LINE - size : x + OFF_LINE, size)];
  const category = rows[0]?.name ?? "";
  const footSize = textWidth(category) + 2 * space.xs;

  const content = (
    <>
      <View style={styles.rows}>
        {rows.map(({ name, color, value }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is nothing but its place; names may repeat
          <View key={index} style={[styles.row, !value && index > 0 && styles.laterHeading]}>
            {color !== undefined && <View style={[styles.dot, { backgroundColor: color }]} />}
            <Text size="caption" tone="onColor" style={styles.name}>
              {name}
            </Text>
            {value !== undefined && (
              <Text size="caption" tone="onColor" bold>
                {value}
              </Text>
            )}
          </View>
        ))}
      </View>
      {photo && (
        <View style={styles.photo}>
          {photo.uri ? (
            <Photo uri={photo.uri} resize={PHOTO.width} style={PHOTO} />
          ) : (
            <Text size="caption" tone="onColor">
              {photo.text}
            </Text>
          )}
        </View>
      )}
    </>
  );

  return (
    <>
      <View style={[styles.line, { left: x - 0.5, top, width: 1, height: bottom - top }]} />
      {y === undefined ? (
        <View aria-hidden style={[styles.foot, { top: bottom + 2 }, within(x - footSize / 2, footSize)]}>
          <Text size="caption" tone="onColor">
            {category}
          </Text>
        </View>
      ) : (
        <View style={[styles.line, { left, top: clamp(y, top, bottom), width: right - left, height: 1 }]} />
      )}
      {onPress ? (
        <Press
          label={[spokenRows(rows), photo?.text, "查看"].filter(Boolean).join("，")}
          onPress={() => onPress()}
          style={box}
        >
          {content}
        </Press>
      ) : (
        <View role="tooltip" style={[box, styles.untouchable]}>
          {content}
        </View>
      )}
    </>
  );
}

const useStyles = themed((color) => {
  const ground = { position: "absolute", borderRadius: radius.xs, backgroundColor: color.tipGround } as const;
  return {
    untouchable: { pointerEvents: "none" },
    line: { position: "absolute", backgroundColor: color.textTip, pointerEvents: "none" },
    foot: {
      ...ground,
      paddingHorizontal: space.xs,
      paddingVertical: 1,
      backgroundColor: color.popMenu,
      pointerEvents: "none",
    },
    box: { ...ground, padding: space.s, flexDirection: "row", alignItems: "center", gap: space.m },
    rows: { flexShrink: 1, gap: space.xxs },
    row: { flexDirection: "row", alignItems: "center", gap: space.s },
    laterHeading: { marginTop: space.s },
    name: { flexGrow: 1, flexShrink: 1 },
    dot: { width: DOT, height: DOT, borderRadius: radius.full },
    photo: { ...PHOTO, alignItems: "center", justifyContent: "center", backgroundColor: color.photoShade },
  };
});
