import { useMemo, useState } from "react";
import { useColors } from "@/common/theme";
import { Drawing } from "../Drawing";
import { describeCategory, describeChart } from "../describe";
import { spread } from "../scale";
import type { ChartProps, PlotSpec } from "../spec";
import { Target } from "../Target";
import { frameOf } from "./frame";
import { plot } from "./plot";
import { Reader } from "./Reader";
import { WHOLE, zoomed } from "./stretch";
import { SLIDER_HEIGHT, ZoomSlider } from "./ZoomSlider";

export function PlotChart(props: ChartProps<PlotSpec>) {
  const { spec, width, onTap } = props;
  const color = useColors();
  const [stretch, setStretch] = useState(spec.zoom ?? WHOLE);
  const height = props.height - (spec.zoom ? SLIDER_HEIGHT : 0);
  const frame = useMemo(() => frameOf(spec, { width, height }, stretch), [spec, width, height, stretch]);
  const shapes = useMemo(() => plot(spec, frame, color), [spec, frame, color]);
  const description = useMemo(() => describeChart(spec), [spec]);

  const drawing = <Drawing shapes={shapes} label={description} width={width} height={height} />;
  if (spec.x.at.length === 0) return drawing;

  const { column, place, span } = frame.x;
  const boxOf = (index: number) =>
    spec.turned
      ? { left: 0, width, top: place(index) - column / 2, height: column }
      : { top: 0, height, left: place(index) - column / 2, width: column };

  return (
    <>
      {drawing}
      {(spec.tip || spec.zoom) && (
        <Reader
          {...props}
          frame={frame}
          onPinch={(...pinch) => spec.zoom && setStretch((now) => zoomed(now, ...pinch))}
        />
      )}
      {onTap &&
        spread(span, spec.x.at.length).map((index) => (
          <Target key={index} label={describeCategory(spec, index)} box={boxOf(index)} onPress={() => onTap(index)} />
        ))}
      {spec.zoom && <ZoomSlider spec={spec} width={width} stretch={stretch} onChange={setStretch} />}
    </>
  );
}
