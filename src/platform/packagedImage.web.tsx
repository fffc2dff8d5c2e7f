import type { ImageProps } from "expo-image";
import type { CSSProperties } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";

/** The picture is moved out of its own box, and its shape masks the colour. */
const tinted = (address: string, color: string, fit: string): CSSProperties => ({
  objectPosition: "100vw",
  backgroundColor: color,
  WebkitMask: `url("${address}") center / ${fit === "fill" ? "100% 100%" : fit} no-repeat`,
});

/** A plain element: the library's own forces a layout whenever it is drawn again, and needs a filter for each tint. */
export function PackagedImage({ source, tintColor, contentFit = "cover", accessibilityLabel, style }: ImageProps) {
  const address = typeof source === "string" && source;
  return (
    <View style={[styles.box, style as ViewProps["style"]]}>
      {address && (
        <img
          src={address}
          alt={accessibilityLabel}
          draggable={false}
          // Else the pictures take the connections before the requests for data.
          loading="lazy"
          style={{ ...FILL, objectFit: contentFit, ...(tintColor && tinted(address, tintColor, contentFit)) }}
        />
      )}
    </View>
  );
}

const FILL: CSSProperties = { position: "absolute", width: "100%", height: "100%" };

const styles = StyleSheet.create({ box: { overflow: "hidden" } });
