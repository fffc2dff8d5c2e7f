import type { ImageProps } from "expo-image";
import { StyleSheet, View, type ViewProps } from "react-native";

type RemoteImageProps = ImageProps & { source: { uri: string } };

/** A plain element: the library's own forces a layout at every render, and weighs on the first script. */
export function RemoteImage({ source: { uri }, contentFit, accessibilityLabel, style, ...on }: RemoteImageProps) {
  return (
    <View style={[styles.box, style as ViewProps["style"]]}>
      <img
        // An element shows its former picture until the next has arrived: in a list that would be another row's.
        key={uri}
        src={uri}
        alt={accessibilityLabel}
        draggable={false}
        onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
          on.onLoad?.({ cacheType: "none", source: { url: uri, width, height, mediaType: null } })
        }
        onError={() => on.onError?.({ error: `${uri} could not be loaded.` })}
        style={{ position: "absolute", width: "100%", height: "100%", objectFit: contentFit }}
      />
    </View>
  );
}

/** Fetches a picture ahead of its use, and answers whether it came. */
export function fetchRemoteImage(uri: string): Promise<boolean> {
  const image = new Image();
  image.src = uri;
  return image.decode().then(
    () => true,
    () => false,
  );
}

/** A browser keeps its cache to itself. */
export function forgetRemoteImages(): void {}

const styles = StyleSheet.create({ box: { overflow: "hidden" } });
