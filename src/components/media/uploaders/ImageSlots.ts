import { toast } from "@/common/feedback";
import { uploadToAliyunOSS } from "@/common/media/objectStorage";
import { observable } from "@/common/observable";

export interface ImageSlotRecord {
  key: string;
  /** None while empty, a local path until the upload has succeeded, then the picture's address. */
  uri?: string;
  /** The local path of an uploaded picture. It stays in sight: the stored copy would leave a gap until it has come. */
  picked?: string;
  uploaded: boolean;
  uploadFailed: boolean;
}

/** Whether a file has reached the storage. In a browser one that has not is called "blob:http…". */
export const isStored = (uri = "") => /^https?:\/\//.test(uri);

const slotOf = (index: number, uri?: string): ImageSlotRecord => ({
  key: `img${index}`,
  uri: uri || undefined,
  uploaded: isStored(uri),
  uploadFailed: false,
});

export const isUploading = ({ uri, uploaded, uploadFailed }: ImageSlotRecord) => !!uri && !uploaded && !uploadFailed;

/** A saved entry that is no address has no upload that could end: as a failed one it can be replaced or deleted. */
const slotsOf = (max: number, saved: readonly string[]) =>
  Array.from({ length: max }, (_, index) => {
    const slot = slotOf(index, saved[index]);
    return { ...slot, uploadFailed: isUploading(slot) };
  });

/** The slots of an image uploader. Any number of them may upload at once. */
export class ImageSlots {
  readonly list;
  /** From 0 to 100 by the slot's index; a slot without a number is not covered. */
  readonly progress = observable<Partial<Record<number, number>>>({});
  /** False once the screen has gone: what ends after that changes and shows nothing. */
  shown = true;

  constructor(
    max: number,
    saved: readonly string[],
    private readonly upload = uploadToAliyunOSS,
  ) {
    this.list = observable(slotsOf(max, saved));
  }

  /** Starts again from these pictures, unless they only repeat what the slots have reported. */
  reset(max: number, saved: readonly string[]): void {
    const slots = this.list.get();
    const repeats = (some: ImageSlotRecord[]) => String(some.flatMap(({ uri }) => uri ?? [])) === String(saved);
    if (max === slots.length && (repeats(slots) || repeats(slots.filter((slot) => slot.uploaded)))) return;
    this.progress.set({});
    this.list.set(slotsOf(max, saved));
  }

  empty(index: number): void {
    this.put(index, slotOf(index));
  }

  /** Puts a local picture into a slot and uploads it. */
  async fill(index: number, path: string): Promise<void> {
    if (!this.shown) return;
    const slot = slotOf(index, path);
    const isCurrent = () => this.shown && this.list.get()[index] === slot;
    const cover = (percent?: number) => isCurrent() && this.progress.set({ ...this.progress.get(), [index]: percent });

    this.put(index, slot);
    const { data: address } = await this.upload(path, (sent) => cover((sent.currentSize / sent.totalSize) * 100));
    if (!isCurrent()) return;
    cover(undefined);
    this.put(index, address ? { ...slotOf(index, address), picked: path } : { ...slot, uploadFailed: true });
    if (!address) toast("图片上传失败，请重新上传");
  }

  private put(index: number, slot: ImageSlotRecord): void {
    this.list.set(this.list.get().map((other, place) => (place === index ? slot : other)));
  }
}
