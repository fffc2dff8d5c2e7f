import { memo } from "react";
import { Platform, View } from "react-native";
import { Path, Svg, Text } from "@/platform/svg";
import type { Shape, Size } from "./shapes";

/** Phones use the system's font by themselves; a browser would fall back to one with serifs. */
const FONT_FAMILY = Platform.select({ web: "-apple-system, Roboto, Arial, sans-serif" });
/** From the middle of a line down to its base, per point of size: phones know no `dominant-baseline`. */
const BASELINE = 0.35;

function draw(shape: Shape, key: number) {
  if (shape.kind === "path") {
    const { kind: _, fill = "none", ...path } = shape;
    return <Path key={key} fill={fill} strokeLinejoin="round" {...path} />;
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
  /** What a screen reader says in place of the picture. */
  label: string;
}

/** Shows shapes, the later above the earlier. It is drawn again only for a new list. */
export const Drawing = memo(function Drawing({ shapes, label, width, height }: DrawingProps) {
  return (
    <View accessible role="img" aria-label={label} style={{ width, height }}>
      <Svg width={width} height={height}>
        {shapes.map(draw)}
      </Svg>
    </View>
  );
});
