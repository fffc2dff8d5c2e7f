/** Keeps the browser from selecting text or taking the gesture while something is dragged sideways. */
export const draggedSideways: object = { touchAction: "pan-y", userSelect: "none" };

/** A finger trembles by this much without going anywhere. */
const SLACK = 6;

/** Where a finger goes that has moved by `x` and `y`: sideways it means what it touches, up and down the page. */
export function directionOf(x: number, y: number): "sideways" | "upright" | undefined {
  const [across, along] = [Math.abs(x), Math.abs(y)];
  if (across > Math.max(SLACK, along)) return "sideways";
  if (along > SLACK) return "upright";
  return undefined;
}
