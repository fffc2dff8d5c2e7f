import type { ImageProps } from "expo-image";
import { memo } from "react";
import { ImageAssets, type PictureKey, type PictureSource } from "@/assets";
import { rem } from "@/common/layout";
import { type ColorName, useColors, useThemeMode } from "@/common/theme";
import { PackagedImage } from "@/platform/packagedImage";
import type { ThemeMode } from "@/store";

export interface PictureProps extends Pick<ImageProps, "style" | "contentFit"> {
  /** A key of `ImageAssets`. */
  name?: PictureKey;
  /** Instead of `name`: an entry of the tables of weather, product photos or map markers. */
  source?: PictureSource;
  /** One number for a square, else [width, height], in points of a window 375 wide. Without it, `style` must size it. */
  size?: number | readonly [number, number];
  /** Shows the picture in one colour: a name of the theme, or any colour. */
  tint?: ColorName | (string & {});
  /** Only for a picture that says something which no text beside it says. */
  label?: string;
}

const drawings: Partial<Record<string, ImageProps["source"]>> = ImageAssets;

const drawingOf = (name: PictureKey, mode: ThemeMode) => (mode === "dark" && drawings[`${name}Dark`]) || drawings[name];

/** A browser lays a translucent tint over black, so the tint's alpha goes into the picture's opacity. */
function splitTint(color: string | undefined) {
  const [, rgb, alpha] = color?.match(/^rgba\((.+),([^,]+)\)$/) ?? [];
  return rgb ? { tintColor: `rgb(${rgb})`, opacity: Number(alpha) } : { tintColor: color, opacity: 1 };
}

/** A packaged picture by its key; in dark mode its `Dark` twin, where it has one. */
export const Picture = memo(function Picture({
  name,
  source,
  size,
  tint,
  label,
  style,
  contentFit = "contain",
}: PictureProps) {
  const colors: Partial<Record<string, string>> = useColors();
  const mode = useThemeMode();
  const [width, height] = typeof size === "number" ? [size, size] : (size ?? []);
  const { tintColor, opacity } = splitTint(tint && (colors[tint] ?? tint));
  return (
    <PackagedImage
      source={name ? drawingOf(name, mode) : source}
      tintColor={tintColor}
      contentFit={contentFit}
      accessibilityLabel={label ?? ""}
      accessible={label !== undefined}
      draggable={false}
      style={[
        width !== undefined && height !== undefined && { width: rem(width), height: rem(height) },
        { opacity },
        style,
      ]}
    />
  );
});
