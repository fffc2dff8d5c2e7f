import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { radius } from "@/common/layout";
import { type Palette, themed, useColors } from "@/common/theme";
import { draggedSideways } from "../../motion/sideways";
import { useSidewaysDrag } from "../../motion/useSidewaysDrag";
import { Drawing } from "../Drawing";
import { categoryText } from "../labels";
import { extentOf, thin } from "../scale";
import { boxPath, linePath, type Point, type Shape } from "../shapes";
import type { PlotSpec, Stretch } from "../spec";
import { stepping } from "./steps";
import { dragged, moved, spanOf, zoomed } from "./stretch";

export const SLIDER_HEIGHT = 44;
/** Beside the track, and outside the stretch: the room in which a finger takes an end. */
const REACH = 22;
const [TOP, BOTTOM] = [8, 36];

/** The track, with the whole first series in small. */
function trackOf({ series: [series] }: PlotSpec, length: number, color: Palette): Shape[] {
  const values = series?.values ?? [];
  const [low, high] = extentOf(values) ?? [0, 0];
  const points = thin(values, [0, values.length - 1], Math.ceil(values.length / length) || 1).map(
    (index): Point => [
      REACH + (index / Math.max(1, values.length - 1)) * length,
      BOTTOM - 2 - (((values[index] ?? low) - low) / (high - low || 1)) * (BOTTOM - TOP - 4),
    ],
  );
  return [
    { kind: "path", d: boxPath([REACH, TOP], [REACH + length, BOTTOM], radius.xs), fill: color.fill },
    { kind: "path", d: linePath(points), stroke: color.chartGrid },
  ];
}

interface ZoomSliderProps {
  spec: PlotSpec;
  width: number;
  stretch: Stretch;
  onChange: (stretch: Stretch) => void;
}

/** The stretch in view within the whole: its ends and the up and down arrows zoom, its middle moves it. */
export function ZoomSlider({ spec, width, stretch, onChange }: ZoomSliderProps) {
  const styles = useStyles();
  const color = useColors();
  const length = width - 2 * REACH;
  const track = useMemo(() => trackOf(spec, length, color), [spec, length, color]);
  const { grip, surface } = useSidewaysDrag({ value: stretch, onChange });
  const { from, to } = stretch;

  const step = (by: number) => onChange(moved(stretch, (by * (to - from)) / 2));
  const keys = { ArrowUp: () => onChange(zoomed(stretch, 2)), ArrowDown: () => onChange(zoomed(stretch, 0.5)) };
  const ends = spanOf(stretch, spec.x.at.length).map((index) => categoryText(spec.x, index));

  return (
    <View {...surface}>
      <Drawing shapes={track} width={width} height={SLIDER_HEIGHT} />
      <View style={[styles.stretch, { left: REACH + from * length, width: (to - from) * length }]}>
        <View style={[styles.grip, styles.firstGrip]} />
        <View style={[styles.grip, styles.lastGrip]} />
      </View>
      <View
        {...stepping(step, keys)}
        aria-label={`${spec.title}的显示范围`}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(from * 100)}
        aria-valuetext={ends.join(" 至 ")}
        {...grip((start, at, by) => dragged(start, (at - REACH) / length, by / length, REACH / length))}
        style={[StyleSheet.absoluteFill, styles.grasp]}
      />
    </View>
  );
}

const useStyles = themed((color) => ({
  grasp: { cursor: "pointer", ...draggedSideways },
  stretch: {
    position: "absolute",
    top: TOP,
    height: BOTTOM - TOP,
    justifyContent: "center",
    backgroundColor: color.themeTint,
    borderWidth: 1,
    borderColor: color.themeColor,
  },
  grip: {
    position: "absolute",
    width: 8,
    height: 18,
    borderRadius: radius.xs,
    borderWidth: 1.5,
    borderColor: color.themeColor,
    backgroundColor: color.onColor,
  },
  firstGrip: { left: -5 },
  lastGrip: { right: -5 },
}));
