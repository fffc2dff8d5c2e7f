import { AccessibilityInfo } from "react-native";
import { observable, useObservable } from "@/common/observable";

const reduced = observable(false);
void AccessibilityInfo.isReduceMotionEnabled().then(reduced.set);
AccessibilityInfo.addEventListener("reduceMotionChanged", reduced.set);

/** Whether the user has asked the system for less motion. */
export const useReducedMotion = () => useObservable(reduced);
