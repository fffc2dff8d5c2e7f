// @vitest-environment jsdom
import { cleanup, render } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { RingProgress } from "./RingProgress";

afterEach(cleanup);

test.each([
  { percent: 0, share: 0, knob: [50, 4] },
  { percent: 25, share: 0.25, knob: [96, 50] },
  { percent: 100, share: 1, knob: [50, 4] },
  { percent: 130, share: 1, knob: [50, 4] },
  { percent: Number.NaN, share: 0, knob: [50, 4] },
])("$percent % fills $share of the ring, with the knob at $knob", ({ percent, share, knob }) => {
  const [, bar, , dot] = render(<RingProgress percent={percent} />).container.querySelectorAll("circle");
  const [filled = 0, whole = 0] = (bar?.getAttribute("stroke-dasharray") ?? "").split(",").map(Number);
  expect(filled / whole).toBe(share);
  expect(["cx", "cy"].map((name) => Math.round(Number(dot?.getAttribute(name))))).toEqual(knob);
});
