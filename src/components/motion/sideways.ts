/** Keeps the browser from selecting text or taking the gesture while something is dragged sideways. */
export const draggedSideways: object = { touchAction: "pan-y", userSelect: "none" };
