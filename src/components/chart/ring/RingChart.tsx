import { useEffect, useMemo, useState } from "react";
import { Easing, type GestureResponderEvent, Pressable, StyleSheet } from "react-native";
import { useColors } from "@/common/theme";
import { useReducedMotion } from "../../motion/useReducedMotion";
import { Drawing } from "../Drawing";
import { describeChart, describeSlice } from "../describe";
import type { Point } from "../shapes";
import type { ChartProps, RingSpec } from "../spec";
import { Target } from "../Target";
import { labelsOf, legendOf } from "./captions";
import { ringOf, sliceAt, slicesOf } from "./ring";

const GROWING_TIME = 1200;

/** Runs from 0 to 1 and bounces there. */
function useGrowing(): number {
  const reduced = useReducedMotion();
  const [passed, setPassed] = useState(0);
  useEffect(() => {
    if (reduced) return;
    let start: number | undefined;
    let frame = requestAnimationFrame(function grow(now) {
      start ??= now;
      setPassed((now - start) / GROWING_TIME);
      if (now - start < GROWING_TIME) frame = requestAnimationFrame(grow);
    });
    return () => cancelAnimationFrame(frame);
  }, [reduced]);
  return reduced || passed >= 1 ? 1 : Easing.bounce(passed);
}

/** In a browser a press is a click, which has other names for its place. */
const placeOf = ({ nativeEvent: press }: GestureResponderEvent): Point =>
  "offsetX" in press && "offsetY" in press
    ? [Number(press.offsetX), Number(press.offsetY)]
    : [press.locationX, press.locationY];

export function RingChart({ spec, width, height, onTap }: ChartProps<RingSpec>) {
  const color = useColors();
  const grown = useGrowing();
  const [chosen, setChosen] = useState<number>();
  const ring = useMemo(() => ringOf(spec, { width, height }), [spec, width, height]);
  const captions = useMemo(() => (spec.legend ? legendOf : labelsOf)(ring, color), [spec.legend, ring, color]);
  const shapes = useMemo(
    () => [...captions.flatMap((caption) => caption.shapes), ...slicesOf(ring, color, grown, chosen)],
    [captions, ring, color, grown, chosen],
  );

  const choose = (index: number | undefined) => {
    setChosen(index);
    if (index !== undefined) onTap?.(index);
  };

  return (
    <>
      <Drawing shapes={shapes} label={describeChart(spec)} width={width} height={height} />
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={(event) => choose(sliceAt(ring, placeOf(event)))}
        style={StyleSheet.absoluteFill}
      />
      {onTap &&
        captions.map(({ sector, box }) => (
          <Target key={sector.index} label={describeSlice(sector)} box={box} onPress={() => choose(sector.index)} />
        ))}
    </>
  );
}
