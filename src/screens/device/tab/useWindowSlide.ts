import { useState } from "react";
import { Animated } from "react-native";
import { glide, PANE_SLIDE } from "@/components";

/** Which of the tab's windows shows: 0 the devices, 1 the intelligence. `position` runs between the two. */
export function useWindowSlide() {
  const [position] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);
  const [sliding, setSliding] = useState(false);

  const slideTo = (window: number) => {
    if (window === shown) return;
    setShown(window);
    setSliding(true);
    glide(position, window, PANE_SLIDE).start(({ finished }) => finished && setSliding(false));
  };

  return { shown, sliding, position, slideTo };
}
