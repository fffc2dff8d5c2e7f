import type { RefObject } from "react";
import type { View } from "react-native";

/** Reports turns of the mouse wheel over a view, with the pointer's place in the window. Phones have none. */
export function useMouseWheel(
  _view: RefObject<View | null>,
  _onTurn: (distance: number, at: { pageX: number; pageY: number }) => void,
): void {}
