import { ImageManipulator, type SaveOptions } from "expo-image-manipulator";

type Size = { width: number; height: number };

/** Has the system draw a picture into a file of its own, which tells neither the place nor the time of the photo. */
export async function redraw(path: string, options: SaveOptions, newSize?: (width: number, height: number) => Size) {
  const editor = ImageManipulator.manipulate(path);
  const full = await editor.renderAsync();
  const drawn = newSize ? await editor.resize(newSize(full.width, full.height)).renderAsync() : full;
  const saved = await drawn.saveAsync(options);
  for (const held of new Set([editor, full, drawn])) held.release();
  return saved;
}
