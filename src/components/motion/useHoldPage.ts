import type { RefObject } from "react";
import type { View } from "react-native";

/** Keeps the page from scrolling under a finger on the view while `holds` says so. On phones the scroll lock does. */
export function useHoldPage(_view: RefObject<View | null>, _holds: () => boolean): void {}
