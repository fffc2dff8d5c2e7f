import { useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";
import { WebView } from "react-native-webview";
import type { WebFrameProps } from "./types";

const isPage = (address: string) => /^(https?:\/\/|about:)/i.test(address);
const hostOf = (address: string) => /^https?:\/\/([^/?#]*)/i.exec(address)?.[1]?.toLowerCase();

/** The system's web view. It follows only links to web pages, and hears only the site it was opened on. */
export function WebFrame({ source, label, onLoad, onFailure, onMessage, ref }: WebFrameProps) {
  const view = useRef<WebView>(null);
  const home = "uri" in source ? hostOf(source.uri) : undefined;

  useImperativeHandle(ref, () => ({
    post: (text) => view.current?.postMessage(text),
    call: (name, ...values) =>
      view.current?.injectJavaScript(`window[${JSON.stringify(name)}](...${JSON.stringify(values)});true;`),
  }));

  return (
    <WebView
      ref={view}
      source={source}
      aria-label={label}
      // What this list refuses is handed to other apps, so it refuses nothing and the next line decides.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={({ url }) => isPage(url)}
      setSupportMultipleWindows={false}
      mixedContentMode="always"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      bounces={false}
      onLoad={onLoad}
      onError={onFailure}
      onHttpError={({ nativeEvent: { url } }) => "uri" in source && url === source.uri && onFailure()}
      onMessage={({ nativeEvent: { url, data } }) => hostOf(url) === home && onMessage?.(data)}
      style={styles.clear}
    />
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: "transparent" } });
