import { useEffect, useEffectEvent, useState } from "react";
import { type PointerEvent, StyleSheet, View } from "react-native";
import { clamp } from "@/common/utils/numbers";
import { draggedSideways } from "../../motion/sideways";
import type { Point } from "../shapes";
import type { ChartProps, PlotSpec } from "../spec";
import type { Frame } from "./frame";
import { readingAt, spokenRows } from "./reading";
import { stepping } from "./steps";
import { Tooltip } from "./Tooltip";
import { useFingers } from "./useFingers";

interface ReaderProps extends ChartProps<PlotSpec> {
  frame: Frame;
  /** Two fingers magnify by `factor`, and move from one share of the plot's width to another. */
  onPinch(factor: number, before: number, after: number): void;
}

/** Lies over a plot and shows the values under finger, mouse or keyboard. The plot is not rendered again for it. */
export function Reader({ spec, frame, photo, onPinch, onScrollLock, onTooltip, onTooltipTap }: ReaderProps) {
  const { tip } = spec;
  const [at, setAt] = useState<Point>();
  const reading = tip && at && readingAt(spec, frame, at[0]);
  const [first, last] = frame.x.span;
  const index = at && frame.x.nearest(at[0]);

  const hide = () => setAt(undefined);
  const leave = () => tip?.stay || hide();
  const shareOf = (x: number) => (x - frame.left) / (frame.right - frame.left);
  const fingers = useFingers({
    onRead: setAt,
    onLift: leave,
    onLock: (locked) => onScrollLock?.(locked),
    onPinch(factor, from, to) {
      hide();
      onPinch(factor, shareOf(from), shareOf(to));
    },
  });

  // A tooltip that followed the mouse could never be clicked.
  const hover = ({ nativeEvent: { pointerType, offsetX, offsetY } }: PointerEvent) =>
    pointerType === "mouse" && !onTooltipTap && setAt([offsetX, offsetY]);
  const goTo = (wanted: number) => setAt([frame.x.place(clamp(wanted, first, last)), frame.bottom]);
  const step = (by: number) => goTo(index === undefined ? first : index + by);
  const leap = Math.ceil((last - first) / 10);
  const keys = {
    Home: () => goTo(first),
    End: () => goTo(last),
    PageUp: () => step(leap),
    PageDown: () => step(-leap),
    Escape: hide,
  };

  useReport(reading?.indexes ?? [], onTooltip);

  return (
    <>
      <View
        {...fingers}
        {...stepping(step, keys)}
        aria-label={`逐点查看${spec.title}`}
        aria-valuemin={first}
        aria-valuemax={last}
        aria-valuenow={index ?? first}
        aria-valuetext={reading && spokenRows(reading.rows)}
        onPointerMove={hover}
        onPointerLeave={({ nativeEvent }) => nativeEvent.pointerType === "mouse" && leave()}
        onBlur={leave}
        style={[styles.surface, { height: frame.height }]}
      />
      {reading && index !== undefined && (
        <Tooltip
          rows={reading.rows}
          frame={frame}
          x={frame.x.place(index)}
          y={tip.cross ? at[1] : undefined}
          photo={photo}
          onPress={onTooltipTap}
        />
      )}
    </>
  );
}

/** Tells when the tooltip reaches other categories, and when it hides or goes with its chart. */
function useReport(indexes: number[], onTooltip: ChartProps["onTooltip"]) {
  const place = indexes.join();
  const shown = place !== "";
  const report = useEffectEvent(() => onTooltip?.(indexes));
  const reportHidden = useEffectEvent(() => onTooltip?.([]));
  useEffect(() => {
    if (place) report();
  }, [place]);
  useEffect(() => (shown ? () => reportHidden() : undefined), [shown]);
}

const styles = StyleSheet.create({ surface: { position: "absolute", top: 0, left: 0, right: 0, ...draggedSideways } });
