import { palettes } from "@/common";

const { themeColor, greenGround, onColor, textMain } = palettes.light;

/** Up to this luminance, white has a contrast of 4.5 to 1. */
const DARK_ENOUGH = 0.18;

/** The ground and the ink of a small word on a colour such as "#00A6ED". The brand green darkens, to keep its white. */
export function paintOf(color: string) {
  const ground = color.toUpperCase() === themeColor ? greenGround : color;
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(
    (at) => (Number.parseInt(ground.slice(at, at + 2), 16) / 255) ** 2.2,
  );
  const luminance = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  return { ground, ink: luminance > DARK_ENOUGH ? textMain : onColor };
}
