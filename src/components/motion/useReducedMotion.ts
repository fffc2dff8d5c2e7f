import { AccessibilityInfo } from "react-native";
import { observable, useObservable } from "@/common/observable";

/** Whether the user has asked the system for less motion. */
export const reducedMotion = observable(false);
void AccessibilityInfo.isReduceMotionEnabled().then(reducedMotion.set);
AccessibilityInfo.addEventListener("reduceMotionChanged", reducedMotion.set);

export const useReducedMotion = () => useObservable(reducedMotion);
