import { Fragment, memo, useId } from "react";
import { Platform, View } from "react-native";
import { Defs, LinearGradient, Path, Stop, Svg, Text } from "@/platform/svg";
import type { Paint, Shape, Size } from "./shapes";

/** Phones use the system's font by themselves; a browser would fall back to one with serifs. */
const FONT_FAMILY = Platform.select({ web: "-apple-system, Roboto, Arial, sans-serif" });
/** From the middle of a line down to its base, per point of size: phones know no `dominant-baseline`. */
const BASELINE = 0.35;

const paintOf = (paint: Paint | undefined, id: string) => (typeof paint === "object" ? `url(#${id})` : paint);

const gradientOf = (paint: Paint | undefined, id: string) =>
  typeof paint === "object" && (
    <Defs>
      <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={paint.top} y2={paint.bottom}>
        {paint.stops.map(({ at, color, opacity = 1 }) => (
          <Stop key={`${at}${color}`} offset={at} stopColor={color} stopOpacity={opacity} />
        ))}
      </LinearGradient>
    </Defs>
  );

function draw(shape: Shape, key: string) {
  if (shape.kind === "path") {
    const { kind: _, fill = "none", stroke, ...path } = shape;
    const [fillId, strokeId] = [`${key}-fill`, `${key}-stroke`];
    return (
      <Fragment key={key}>
        {gradientOf(fill, fillId)}
        {gradientOf(stroke, strokeId)}
        <Path fill={paintOf(fill, fillId)} stroke={paintOf(stroke, strokeId)} strokeLinejoin="round" {...path} />
      </Fragment>
    );
  }
  return (
    <Text
      key={key}
      x={shape.x}
      y={shape.y + shape.size * BASELINE}
      fontSize={shape.size}
      fontFamily={FONT_FAMILY}
      fontWeight={shape.bold ? "bold" : "normal"}
      fill={shape.color}
      textAnchor={shape.anchor}
    >
      {shape.text}
    </Text>
  );
}

interface DrawingProps extends Size {
  shapes: readonly Shape[];
  /** What a screen reader says in place of the picture. Without it, the picture is passed over. */
  label?: string;
}

/** Shows shapes, the later above the earlier. It is rendered again only for a new list. */
export const Drawing = memo(function Drawing({ shapes, label, width, height }: DrawingProps) {
  // In a browser all drawings share one set of ids.
  const id = useId().replace(/\W/g, "");
  return (
    <View
      {...(label ? { accessible: true, role: "img", "aria-label": label } : { "aria-hidden": true })}
      style={{ width, height }}
    >
      <Svg width={width} height={height}>
        {shapes.map((shape, index) => draw(shape, `${id}-${index}`))}
      </Svg>
    </View>
  );
});
