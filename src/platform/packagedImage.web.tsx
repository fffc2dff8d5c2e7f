import type { ImageProps } from "expo-image";
import type { CSSProperties, SyntheticEvent } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";

/** Plain elements: the library's own forces a layout at every render, and needs a filter for each tint. */
export function PackagedImage({ source, tintColor, contentFit = "cover", accessibilityLabel, style }: ImageProps) {
  const address = typeof source === "string" && source;
  return (
    <View style={[styles.box, style as ViewProps["style"]]}>
      {address &&
        (tintColor ? (
          // A colour masked by the picture. With an <img>, each change of level in a list's row was painted twice.
          <div
            {...(accessibilityLabel && { role: "img", "aria-label": accessibilityLabel })}
            style={{ flexGrow: 1, backgroundColor: tintColor, WebkitMask: maskOf(address, contentFit) }}
          />
        ) : (
          <img
            src={address}
            alt={accessibilityLabel}
            draggable={false}
            // Else the pictures take the connections before the requests for data.
            loading="lazy"
            onLoad={show}
            onError={hideUntilOnline}
            style={{ ...FILL, objectFit: contentFit }}
          />
        ))}
    </View>
  );
}

type PictureEvent = SyntheticEvent<HTMLImageElement>;

function show({ currentTarget: picture }: PictureEvent) {
  picture.style.visibility = "";
}

/** What is first needed without a signal shows nothing, where the browser would show its sign for a broken picture. */
function hideUntilOnline({ currentTarget: picture }: PictureEvent) {
  picture.style.visibility = "hidden";
  const askAgain = () => picture.setAttribute("src", picture.src);
  window.addEventListener("online", askAgain, { once: true });
}

const maskOf = (address: string, fit: string) =>
  `url("${address}") center / ${fit === "fill" ? "100% 100%" : fit} no-repeat`;

const FILL: CSSProperties = { position: "absolute", width: "100%", height: "100%" };

const styles = StyleSheet.create({ box: { overflow: "hidden" } });
