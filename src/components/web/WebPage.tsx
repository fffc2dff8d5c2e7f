import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSilence } from "@/common/loading/useSilence";
import { themed } from "@/common/theme";
import { isWebAddress } from "@/common/utils/addresses";
import type { WebFrameProps, WebPageHandle } from "@/platform/web/types";
import { WebFrame } from "@/platform/web/WebFrame";
import { EmptyTip } from "../states/EmptyTip";
import { LoadFailed } from "../states/LoadFailed";
import { Spinner } from "../states/Spinner";

export type { WebPageHandle };

interface WebPageProps extends Pick<WebFrameProps, "label" | "own" | "onMessage"> {
  /** Anything but an http or https address is refused. */
  uri?: string | null;
  /** Instead of `uri`: a whole document that ships with the app. */
  html?: string;
  /** Runs each time a page has loaded; from then on it can be spoken to. */
  onLoad?: (page: WebPageHandle) => void;
  /** Runs when it did not load, and another try is offered in its place. */
  onFailure?: () => void;
  /** What shows through a page without a ground of its own: white, as such pages expect. */
  ground?: string;
  ref?: Ref<WebPageHandle>;
}

/** A web page that fills its place, with a spinner while it loads and another try when it fails. */
export function WebPage({ uri, html, ...page }: WebPageProps) {
  const styles = useStyles();
  const [attempt, setAttempt] = useState(0);
  const source = html !== undefined ? { html } : isWebAddress(uri) && { uri };
  return (
    <View style={styles.place}>
      {source ? (
        <Attempt key={`${attempt} ${uri}`} source={source} onRetry={() => setAttempt(attempt + 1)} {...page} />
      ) : (
        <View style={[styles.cover, styles.opaque]}>
          <EmptyTip icon={null} mainTip="无法打开此网页" subTip="网页地址无效" />
        </View>
      )}
    </View>
  );
}

type AttemptProps = WebPageProps & Pick<WebFrameProps, "source"> & { onRetry: () => void };

function Attempt({ source, label, own, ground = "white", onLoad, onFailure, onMessage, onRetry, ref }: AttemptProps) {
  const styles = useStyles();
  const [state, setState] = useState<"loading" | "silent" | "shown" | "failed">("loading");
  const heard = useSilence(state === "loading", () => {
    setState("silent");
    onFailure?.();
  });
  const frame = useRef<WebPageHandle>(null);
  const handle: WebPageHandle = {
    post: (text) => frame.current?.post(text),
    call: (name, ...values) => frame.current?.call(name, ...values),
  };
  useImperativeHandle(ref, () => handle);

  const loaded = () => {
    // A phone reports an error page as loaded right after the failure.
    setState((before) => (before === "failed" ? before : "shown"));
    onLoad?.(handle);
  };

  const failed = () => {
    setState("failed");
    onFailure?.();
  };

  return (
    <View style={[styles.place, state === "shown" && { backgroundColor: ground }]}>
      {/* A silent page keeps loading under the offer of another try: on a very slow line it may still come. */}
      {state !== "failed" && (
        <WebFrame
          ref={frame}
          source={source}
          label={label}
          own={own}
          onLoad={loaded}
          onProgress={heard}
          onFailure={failed}
          onMessage={onMessage}
        />
      )}
      {(state === "failed" || state === "silent") && (
        <View style={[styles.cover, styles.opaque]}>
          <LoadFailed onRetry={onRetry} />
        </View>
      )}
      {state === "loading" && <Spinner size="large" style={[styles.cover, styles.deaf]} />}
    </View>
  );
}

const useStyles = themed((color) => ({
  place: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: "center" },
  opaque: { backgroundColor: color.backgroundMain },
  deaf: { pointerEvents: "none" },
}));
