import { useRef } from "react";
import { message, switchToServer } from "@/common";

const TAPS_TO_SWITCH = 66;

/** The hidden way between the production servers and the test server: a handler that counts taps. */
export function useServerSwitch() {
  const taps = useRef(0);
  return () => {
    taps.current += 1;
    if (taps.current % TAPS_TO_SWITCH !== 0) return;
    switchToServer((taps.current / TAPS_TO_SWITCH) % 2);
    message("(＾◡＾)っ✂╰⋃╯");
  };
}
