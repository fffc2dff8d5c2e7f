import type { RefObject } from "react";
import type { View } from "react-native";

/** Reports the mouse wheel and the arrow keys over a control as steps. Phones have neither. */
export function useDesktopSteps(_control: RefObject<View | null>, _onSteps: (steps: number) => void): void {}
