import { useMemo, useRef, useState } from "react";
import { ScrollView } from "react-native";
import { Constants, collectedValue, radius, themed, useColors } from "@/common";
import { Drawing, dotsPath, label, linePath, type Point, type Shape, widestOf } from "@/components/chart";
import { type Today, warmthColor } from "./today";

const NARROWEST = 48;
export const CURVE_HEIGHT = 124;
/** The dots lie between these two heights. */
const HIGHEST = 36;
const LOWEST = 78;
const GUIDE = { top: 16, bottom: 98 };
/** From a dot to the middle of its value, and to the value's nearer edge. */
const TO_VALUE = 16;
const TO_EDGE = 10;

/** A whole number of columns fills the window, so that its edge cuts no label; each holds the longest value. */
function columnOf({ type, points }: Today, window: number): number {
  const least = Math.max(NARROWEST, widestOf(points.map(({ value }) => collectedValue(type, value).text)) + 8);
  return window < least ? least : window / Math.floor(window / least);
}

function shapesOf({ type, points }: Today, column: number, colors: ReturnType<typeof useColors>): Shape[] {
  const values = points.map(({ value }) => value);
  const max = Math.max(...values);
  const spread = max - Math.min(...values) || 1;
  const stroke = type === Constants.TEMPERATURE ? warmthColor(max) : colors.themeColor;
  const hours = points.map(({ time, value }, index) => ({
    time,
    text: collectedValue(type, value).text,
    x: column * (index + 0.5),
    y: HIGHEST + ((max - value) / spread) * (LOWEST - HIGHEST),
  }));
  const dots = hours.map(({ x, y }): Point => [x, y]);
  // The line to a much higher neighbour would run through a value above its dot. Below there is room then: no hour both
  // falls and rises by most of the day's spread.
  const valueAt = ({ text, y }: (typeof hours)[number], index: number) => {
    const rise = y - Math.min(...[index - 1, index + 1].map((beside) => hours[beside]?.y ?? y));
    const isCrossed = (rise / column) * (widestOf([text]) / 2) > TO_EDGE;
    return y + (isCrossed ? TO_VALUE : -TO_VALUE);
  };
  const guides = hours.map(({ x }) => `M${x} ${GUIDE.top}V${GUIDE.bottom}`).join("");

  return [
    { kind: "path", d: guides, stroke: colors.hairline, strokeDasharray: "5 2" },
    { kind: "path", d: linePath(dots), stroke, strokeWidth: 1.5 },
    { kind: "path", d: dotsPath(dots, 4), stroke, strokeWidth: 2, fill: colors.onColor },
    ...hours.flatMap((hour, index): Shape[] => [
      label(hour.text, { x: hour.x, y: valueAt(hour, index), bold: true, color: colors.textMain, anchor: "middle" }),
      label(hour.time, { x: hour.x, y: CURVE_HEIGHT - 14, color: colors.chartText, anchor: "middle" }),
    ]),
  ];
}

const spoken = ({ type, points }: Today) =>
  points.map(({ time, value }) => `${time} ${collectedValue(type, value).textWithUnit}`).join("，");

/** The main value hour by hour, scrolled to the present. */
export function TodayCurve({ today }: { today: Today }) {
  const styles = useStyles();
  const colors = useColors();
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const column = columnOf(today, width);
  const shapes = useMemo(() => shapesOf(today, column, colors), [today, column, colors]);
  if (today.points.length === 0) return null;

  return (
    <ScrollView
      ref={scroller}
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      snapToInterval={column}
      onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width || width)}
      onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
      style={styles.curve}
    >
      <Drawing
        label={`今日曲线：${spoken(today)}`}
        width={column * today.points.length}
        height={CURVE_HEIGHT}
        shapes={shapes}
      />
    </ScrollView>
  );
}

const useStyles = themed((color) => ({ curve: { flexGrow: 0, borderRadius: radius.m, backgroundColor: color.fill } }));
