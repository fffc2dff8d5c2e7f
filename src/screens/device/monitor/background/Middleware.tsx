import { type RefObject, useRef } from "react";
import { type GestureResponderEvent, Platform, View, type ViewStyle } from "react-native";
import type { Point, Steering } from "./steering";

/** The longest touch that counts as a tap, in milliseconds. */
const TAP = 300;

/** A browser would scroll or zoom the page under the fingers, and select text under the mouse. */
const OWN_GESTURES = Platform.select({ web: { touchAction: "none", userSelect: "none" } }) as ViewStyle | undefined;

interface MiddlewareProps {
  height: number;
  background: RefObject<Steering | null>;
  /** Tells when a touch begins and ends: the sheet must not scroll in between. */
  onHold: (held: boolean) => void;
  onTap: (point: Point) => void;
}

/** The clear strip through which the background shows. It takes every touch and relays it there. */
export function Middleware({ height, background, onHold, onTap }: MiddlewareProps) {
  const began = useRef(0);

  const start = ({ nativeEvent }: GestureResponderEvent) => {
    began.current = Date.now();
    onHold(true);
    background.current?.onTouchStart(nativeEvent);
    // On Android this keeps the native scroll view from taking the touch before it is switched off.
    return true;
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const [first = nativeEvent, ...others] = nativeEvent.touches;
    background.current?.onTouchMove([first, ...others]);
  };
  const end = () => {
    onHold(false);
    background.current?.onTouchEnd();
  };
  const release = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    end();
    if (Date.now() - began.current <= TAP) onTap({ pageX, pageY });
  };

  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={start}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={end}
      style={[OWN_GESTURES, { height }]}
    />
  );
}
