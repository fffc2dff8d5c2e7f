import { useMemo, useRef } from "react";
import { ScrollView } from "react-native";
import { Constants, radius, themed, Utils, useColors } from "@/common";
import { Drawing, dotsPath, linePath, type Point, type Shape } from "@/components/chart";
import { type Today, warmthColor } from "./today";

const COLUMN = 48;
const HEIGHT = 124;
/** The dots lie between these two heights. */
const HIGHEST = 36;
const LOWEST = 92;
const GUIDE = { top: 16, bottom: 98 };

function shapesOf({ type, points }: Today, colors: ReturnType<typeof useColors>): Shape[] {
  const values = points.map(({ value }) => value);
  const max = Math.max(...values);
  const spread = max - Math.min(...values) || 1;
  const stroke = type === Constants.TEMPERATURE ? warmthColor(max) : colors.themeColor;
  const hours = points.map(({ time, value }, index) => ({
    time,
    text: Utils.collectedValue(type, value).text,
    x: COLUMN * (index + 0.5),
    y: HIGHEST + ((max - value) / spread) * (LOWEST - HIGHEST),
  }));
  const dots = hours.map(({ x, y }): Point => [x, y]);
  const guides = hours.map(({ x }) => `M${x} ${GUIDE.top}V${GUIDE.bottom}`).join("");

  return [
    { kind: "path", d: guides, stroke: colors.hairline, strokeDasharray: "5 2" },
    { kind: "path", d: linePath(dots), stroke, strokeWidth: 1.5 },
    { kind: "path", d: dotsPath(dots, 4), stroke, strokeWidth: 2, fill: colors.onColor },
    ...hours.flatMap(({ time, text, x, y }): Shape[] => [
      { kind: "text", text, x, y: y - 16, size: 12, bold: true, color: colors.textMain, anchor: "middle" },
      { kind: "text", text: time, x, y: HEIGHT - 14, size: 10, color: colors.textSub, anchor: "middle" },
    ]),
  ];
}

const spoken = ({ type, points }: Today) =>
  points.map(({ time, value }) => `${time} ${Utils.collectedValue(type, value).textWithUnit}`).join("，");

/** The main value hour by hour, scrolled to the present. */
export function TodayCurve({ today }: { today: Today }) {
  const styles = useStyles();
  const colors = useColors();
  const scroller = useRef<ScrollView>(null);
  const shapes = useMemo(() => shapesOf(today, colors), [today, colors]);
  if (today.points.length === 0) return null;

  return (
    <ScrollView
      ref={scroller}
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
      style={styles.curve}
    >
      <Drawing
        label={`今日曲线：${spoken(today)}`}
        width={COLUMN * today.points.length}
        height={HEIGHT}
        shapes={shapes}
      />
    </ScrollView>
  );
}

const useStyles = themed((color) => ({ curve: { flexGrow: 0, borderRadius: radius.m, backgroundColor: color.fill } }));
