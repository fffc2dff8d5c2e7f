import { Vibration } from "react-native";

/** Shakes the phone for this many milliseconds; an iPhone knows only one length. */
export const vibrate = (milliseconds: number): void => Vibration.vibrate(milliseconds);
