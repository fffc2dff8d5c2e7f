import { useImperativeHandle, useRef } from "react";
import { Platform, StyleSheet } from "react-native";
import { WebView } from "react-native-webview";
import { callScript, postScript } from "./pageScripts";
import type { WebFrameProps } from "./types";

/** Where pages expect the messages of each system's web view. */
const LISTENER = Platform.OS === "android" ? "document" : "window";

const isPage = (address: string) => /^(https?:\/\/|about:)/i.test(address);
const hostOf = (address: string) => /^https?:\/\/([^/?#]*)/i.exec(address)?.[1]?.toLowerCase();

/** The system's web view. It follows only links to web pages, and speaks to and hears only the site it was opened on. */
export function WebFrame({ source, label, onLoad, onProgress, onFailure, onMessage, ref }: WebFrameProps) {
  const view = useRef<WebView>(null);
  const home = "uri" in source ? hostOf(source.uri) : undefined;

  useImperativeHandle(ref, () => {
    const run = (scriptFor: (origin: string) => string) =>
      "uri" in source && view.current?.injectJavaScript(scriptFor(new URL(source.uri).origin));
    return {
      post: (text) => run((origin) => postScript(origin, text, LISTENER)),
      call: (name, ...values) => run((origin) => callScript(origin, name, values)),
    };
  });

  return (
    <WebView
      ref={view}
      source={source}
      aria-label={label}
      // What this list refuses is handed to other apps, so it refuses nothing and the next line decides.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={({ url }) => isPage(url)}
      setSupportMultipleWindows={false}
      // No page needs the phone's position or camera. Android has no switch for the camera: see `patches/`.
      geolocationEnabled={false}
      mediaCapturePermissionGrantType="deny"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      bounces={false}
      onLoad={onLoad}
      onLoadProgress={onProgress}
      onError={onFailure}
      onHttpError={({ nativeEvent: { url } }) => "uri" in source && url === source.uri && onFailure()}
      onMessage={({ nativeEvent: { url, data } }) => hostOf(url) === home && onMessage?.(data)}
      style={styles.clear}
    />
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: "transparent" } });
