import type { PickedMedia, PickerOptions } from "@/records";
import { keepFile } from "./pickedFiles.web";

type Source = "camera" | "album";

type Hold = <Result>(reading: Promise<Result>) => Promise<Result>;

const UNREADABLE = "无法读取这张图片";

function chooseFiles(source: Source, { mediaType, multiple = false }: PickerOptions): Promise<File[]> {
  const accept = mediaType === "video" ? "video/*" : "image/*";
  const input = Object.assign(document.createElement("input"), { type: "file", accept, multiple, hidden: true });
  if (source === "camera") input.setAttribute("capture", "environment");
  // Safari tells nothing to a chooser that is not part of the page.
  document.body.append(input);

  return new Promise((resolve) => {
    const finish = () => {
      resolve([...(input.files ?? [])]);
      input.remove();
    };
    input.addEventListener("change", finish);
    input.addEventListener("cancel", finish);
    input.click();
  });
}

/** A browser's chooser neither crops nor compresses, so a canvas does; the crop is the middle square. */
async function redrawn(file: File, { cropping, compressImageQuality }: PickerOptions) {
  const bitmap = await createImageBitmap(file).catch(() => Promise.reject(new Error(UNREADABLE)));
  const side = Math.min(bitmap.width, bitmap.height);
  const [width, height] = cropping ? [side, side] : [bitmap.width, bitmap.height];
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  const pen = canvas.getContext("2d");
  if (!pen) throw new Error(UNREADABLE);
  // JPEG has no transparency: without a ground, clear parts would turn black.
  pen.fillStyle = "white";
  pen.fillRect(0, 0, width, height);
  pen.drawImage(bitmap, (width - bitmap.width) / 2, (height - bitmap.height) / 2);
  bitmap.close();

  const content = await new Promise<Blob | null>((done) => canvas.toBlob(done, "image/jpeg", compressImageQuality));
  if (!content) throw new Error(UNREADABLE);
  return { content, width, height };
}

function base64Of(content: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ""));
    reader.onerror = () => reject(new Error(UNREADABLE));
    reader.readAsDataURL(content);
  });
}

async function prepared(file: File, options: PickerOptions): Promise<PickedMedia> {
  const asItIs = options.mediaType === "video" || (file.type === "image/gif" && !options.cropping);
  const { content, ...size } = asItIs ? { content: file } : await redrawn(file, options);
  return {
    path: keepFile(content, asItIs ? file.name : "photo.jpg"),
    size: content.size,
    mime: content.type,
    ...size,
    data: options.includeBase64 ? await base64Of(content) : undefined,
  };
}

/**
 * Lets the user take or choose media: none when they cancel. A failure is thrown as a text for them. `hold` keeps them
 * while the chosen files are read: the chooser has closed by then, and a form could be sent without them.
 */
export async function pickMedia(source: Source, options: PickerOptions, hold: Hold): Promise<PickedMedia[]> {
  const files = await chooseFiles(source, options);
  return hold(Promise.all(files.map((file) => prepared(file, options))));
}
