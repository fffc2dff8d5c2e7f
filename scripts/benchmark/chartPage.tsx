// A page with nothing but one chart: the app's, or that of uPlot, the fastest library for long series.
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { View } from "react-native";
import uPlot from "uplot";
import libraryStyles from "uplot/dist/uPlot.min.css?inline";
import { AnyChart } from "@/components/chart/AnyChart";

const MINUTES = 43_200;
const SIZE = { width: 375, height: 260 };

const at = Array.from({ length: MINUTES }, (_, minute) => Date.now() - 60_000 * (MINUTES - minute));
const series = ["red", "green", "blue"].map((color, phase) => ({
  name: color,
  color,
  values: at.map((_, minute) => Math.round(500 + 300 * Math.sin(minute / 229 + phase) + 40 * Math.random()) / 10),
}));

const box = document.getElementById("chart") as HTMLElement;
document.head.appendChild(document.createElement("style")).textContent = libraryStyles;
// In the app, too, React is running before a chart appears.
const root = createRoot(box.appendChild(document.createElement("div")));
flushSync(() => root.render(<View />));

const charts = {
  own() {
    const chart = <AnyChart spec={{ title: "一个月", x: { at }, series, tip: {} }} {...SIZE} />;
    flushSync(() => root.render(<View style={SIZE}>{chart}</View>));
  },
  library() {
    const lines = series.map(({ name, color }) => ({ label: name, stroke: color }));
    new uPlot({ ...SIZE, ms: 1, series: [{}, ...lines] }, [at, ...series.map(({ values }) => values)], box);
  },
};

Object.assign(window, { charts });
