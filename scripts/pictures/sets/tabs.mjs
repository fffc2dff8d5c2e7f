import { INK, lighter, tones } from "../kit/palette.mjs";
import { HOLE, outlined, pierced, shape } from "../kit/svg.mjs";
import { frame, onGrid, round, strokes, WEIGHT } from "../kit/symbols.mjs";

// A focused tab fills its `body` and shows the `inner` lines as cuts; `outer` lines are the same in both states.
const figures = {
  Home: {
    body: "M3.5 10.8q0-1 .8-1.6l6.5-5.5q1.2-1 2.4 0l6.5 5.5q.8.6.8 1.6V18q0 3-3 3h-11q-3 0-3-3z",
    inner: "M12 13.5V17",
  },
  Discovery: { body: round(12, 12, 9.2), inner: "M15.8 8.2l-2 5.6-5.6 2 2-5.6z" },
  Iot: {
    body: frame(3, 12, 18, 9, 3),
    inner: "M7.5 16.5h.01M12 16.5h4.5",
    outer: "M6.3 5.3a8.5 8.5 0 0 1 11.4 0M9.3 8.4a4.2 4.2 0 0 1 5.4 0",
  },
  Tool: { body: frame(3, 7.5, 18, 13, 3), inner: "M7 13.5h10M12 12v3", outer: "M8.5 7.5V6q0-2 2-2h3q2 0 2 2v1.5" },
  Hardware: {
    body: frame(5, 5, 14, 14, 3),
    inner: frame(9.7, 9.7, 4.6, 4.6, 1),
    outer: "M9.5 2.5V5M14.5 2.5V5M9.5 19v2.5M14.5 19v2.5M2.5 9.5H5M2.5 14.5H5M19 9.5h2.5M19 14.5h2.5",
  },
};

const resting = (figure) => (mode) =>
  onGrid(strokes(Object.values(figure).join(""), mode === "dark" ? lighter(INK, 0.3) : INK));

const focused =
  ({ body, inner, outer }) =>
  (mode) => {
    const { accent } = tones[mode];
    const solidBody = pierced(strokes(inner, HOLE), outlined(accent, WEIGHT, shape(body, accent)));
    return onGrid(solidBody, outer ? strokes(outer, accent) : []);
  };

export const tabs = {
  folder: "tab_icon",
  table: "tabs",
  family: "Tab",
  pictures: Object.fromEntries(
    Object.entries(figures).flatMap(([name, figure]) => [
      [`Tab${name}`, resting(figure)],
      [`Tab${name}Active`, focused(figure)],
    ]),
  ),
};
