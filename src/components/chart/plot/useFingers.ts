import { useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import { useLatest } from "@/common/useLatest";
import { useHoldPage } from "../../motion/useHoldPage";
import { followFingers, type Listener } from "./fingers";

/** The props of an empty view over a plot on which a finger or a pressed mouse reads, and two fingers zoom. */
export function useFingers(listener: Listener) {
  const ref = useRef<View>(null);
  const latest = useLatest(listener);
  const [fingers] = useState(() => followFingers(latest));
  useHoldPage(ref, fingers.holds);
  // A chart that goes while it is read must not leave its list locked.
  useEffect(() => fingers.stop, [fingers]);
  return { ref, ...fingers.handlers };
}
