import { palettes } from "@/common/theme";

/** White where it can be read on a colour such as "#2B9A4E", and black on the light ones. */
export function inkOn(color: string): string {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(
    (at) => (Number.parseInt(color.slice(at, at + 2), 16) / 255) ** 2.2,
  );
  const luminance = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  return luminance > 0.28 ? palettes.light.textMain : palettes.light.onColor;
}
