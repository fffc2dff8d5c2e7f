import type { ImageProps } from "expo-image";
import { useState } from "react";
import { PixelRatio } from "react-native";
import type { PictureKey } from "@/assets";
import { radius, rem } from "@/common/layout";
import { useColors } from "@/common/theme";
import { resizeAliyunPicture, transformToSafeURL } from "@/common/utils/addresses";
import { RemoteImage } from "@/platform/remoteImage";
import { Picture, type PictureProps } from "../base/Picture";
import { MissingPhoto } from "./MissingPhoto";

export interface PhotoProps extends Pick<PictureProps, "size" | "label" | "style" | "contentFit"> {
  /** An address on the web, or a file that was just picked. */
  uri: string | null | undefined;
  /** Asks the storage for a copy this many points wide, in place of the full picture. */
  resize?: number;
  /** Shown when there is no address or the picture does not load. */
  fallback?: PictureKey;
  /** The corners are square unless given. */
  radius?: keyof typeof radius;
  onLoad?: ImageProps["onLoad"];
  /** It did not load; `onLoad` follows if it comes after all. */
  onFailure?: () => void;
}

function addressOf(uri: PhotoProps["uri"], resize?: number): string | null {
  if (typeof uri !== "string") return null;
  // An address with a query is signed, or already asks for processing.
  if (!resize || uri.includes("?")) return transformToSafeURL(uri);
  return resizeAliyunPicture(uri, true, PixelRatio.getPixelSizeForLayoutSize(rem(resize)));
}

/** A picture from the web, fetched over a safe address; it fills its box. */
export function Photo(props: PhotoProps) {
  const { uri, resize, fallback = "DefaultImg", size, label, contentFit = "cover", onLoad, onFailure } = props;
  const colors = useColors();
  const [broken, setBroken] = useState<string>();
  const address = addressOf(uri, resize);
  const [width, height] = typeof size === "number" ? [size, size] : (size ?? []);
  const style = [
    width !== undefined && height !== undefined && { width: rem(width), height: rem(height) },
    { borderRadius: props.radius && radius[props.radius], backgroundColor: colors.fill },
    props.style,
  ];

  const standIn = { name: fallback, label, contentFit: "cover", style } as const;
  if (!address) return <Picture {...standIn} />;
  if (address === broken)
    return <MissingPhoto key={address} address={address} onArrival={() => setBroken(undefined)} {...standIn} />;
  return (
    <RemoteImage
      source={{ uri: address }}
      recyclingKey={address}
      contentFit={contentFit}
      accessibilityLabel={label ?? ""}
      accessible={label !== undefined}
      draggable={false}
      onLoad={onLoad}
      onError={() => {
        setBroken(address);
        onFailure?.();
      }}
      style={style}
    />
  );
}
