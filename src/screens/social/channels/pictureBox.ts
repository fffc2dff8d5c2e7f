export interface Size {
  width: number;
  height: number;
}

/** The box of a picture whose size is not known yet, and the greatest height of an upright one. */
export const SIDE = 150;

/** How large a picture of so many pixels is shown in a chat, in points. A small one is never enlarged. */
export function pictureBox(pixels: Size, pixelRatio: number, widest: number): Size {
  const [width, height] = [pixels.width / pixelRatio, pixels.height / pixelRatio];
  const scale = Math.min(1, height >= width ? SIDE / height : widest / width);
  return { width: width * scale, height: height * scale };
}
