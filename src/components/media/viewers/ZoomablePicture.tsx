import { Image } from "expo-image";
import { useState } from "react";
import { Animated, type LayoutRectangle, StyleSheet, View } from "react-native";
import { useSilence } from "@/common/loading/useSilence";
import { withQuery } from "@/common/request/address";
import { isWebAddress } from "@/common/utils/addresses";
import { EmptyTip } from "../../states/EmptyTip";
import { LoadFailed } from "../../states/LoadFailed";
import { Spinner } from "../../states/Spinner";
import { useZoom } from "./useZoom";
import type { Size } from "./zoom";

interface ZoomablePictureProps {
  uri: string | null;
  label: string;
  window: LayoutRectangle;
  onTap: () => void;
}

/** Under the same address another try would only join the request that hangs. */
const anew = (uri: string, attempt: number) => (isWebAddress(uri) ? withQuery(uri, { try: attempt }) : uri);

/** One picture of the viewer, or the words for why it is not there. A tap counts in either case. */
export function ZoomablePicture({ uri, label, window, onTap }: ZoomablePictureProps) {
  const [size, setSize] = useState<Size>();
  const [failed, setFailed] = useState<false | "refused" | "silent">(false);
  const [attempt, setAttempt] = useState({ count: 0, afterSilence: false });
  const heard = useSilence(Boolean(uri) && !size && !failed, () => setFailed("silent"));
  const retry = () => {
    setFailed(false);
    setAttempt({ count: attempt.count + 1, afterSilence: attempt.afterSilence || failed === "silent" });
  };
  const { view, handlers, transform } = useZoom(size, window, onTap);

  return (
    <View ref={view} style={[styles.window, OWN_GESTURES]} {...handlers}>
      {!uri && <EmptyTip mainTip="暂无图片" />}
      {uri && !size && (failed ? <LoadFailed onRetry={retry} /> : <Spinner size="large" style={styles.spinner} />)}
      {/* It keeps loading after a silence: on a very slow line a large picture may still come. */}
      {uri && (
        <Animated.View
          key={attempt.count}
          aria-hidden={Boolean(failed) && !size}
          style={[styles.picture, { transform }]}
        >
          <Image
            source={{ uri: attempt.afterSilence ? anew(uri, attempt.count) : uri }}
            contentFit="contain"
            allowDownscaling={false}
            accessible
            accessibilityLabel={label}
            onProgress={heard}
            onLoad={({ source }) => setSize(source)}
            onError={() => setFailed("refused")}
            style={failed && !size ? styles.unseen : styles.fill}
          />
        </Animated.View>
      )}
    </View>
  );
}

/** Keeps the browser from magnifying or scrolling the page itself. */
const OWN_GESTURES: object = { touchAction: "none" };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  unseen: { flex: 1, opacity: 0 },
  window: { flex: 1, justifyContent: "center", overflow: "hidden" },
  // A finger that came down on the spinner would be lost to the browser when the picture arrives.
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  picture: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
