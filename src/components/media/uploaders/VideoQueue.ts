import { toast } from "@/common/feedback";
import { uploadToAliyunOSS } from "@/common/media/objectStorage";
import { observable } from "@/common/observable";
import { type PickedVideo, uploadPathOf } from "./pickedVideo";

/** The last byte has left, but the storage has not yet said that it has the file. */
const ALMOST = 0.99;

export interface VideoEntryRecord {
  path: string;
  /** Empty until the upload has succeeded. */
  url: string;
  fileName: string;
  /** From 0 to 1, and 1 only together with a `url`. */
  progress: number;
}

export type QueuedVideo = VideoEntryRecord & { id: number };

/** The videos of a form, uploaded one after another. A failure stops the queue until the user acts. */
export class VideoQueue {
  readonly list;
  readonly uploading = observable(false);
  /** False once the screen has gone: what ends after that changes and shows nothing. */
  shown = true;
  private count = 0;

  constructor(
    attached: readonly VideoEntryRecord[],
    private readonly upload = uploadToAliyunOSS,
  ) {
    this.list = observable<QueuedVideo[]>(attached.map((video) => ({ ...video, id: this.count++ })));
  }

  add(picked: PickedVideo): void {
    const path = this.shown && uploadPathOf(picked);
    if (!path) return;
    const video = {
      id: this.count++,
      path,
      url: "",
      fileName: path.slice(path.lastIndexOf("/") + 1),
      progress: 0,
    };
    this.list.set([...this.list.get(), video]);
    this.start(video);
  }

  remove({ id }: QueuedVideo): void {
    this.list.set(this.list.get().filter((video) => video.id !== id));
  }

  /** Uploads a video unless another one is on its way, and then the first that still has no address. */
  async start({ id, path }: QueuedVideo): Promise<void> {
    if (this.uploading.get()) return;
    let shownShare = 0;
    this.uploading.set(true);
    this.change(id, { progress: 0 });

    const result = await this.upload(path, ({ currentSize, totalSize }) => {
      const share = currentSize / totalSize;
      if (!this.shown || (share < 1 && share - shownShare < 0.1)) return;
      shownShare = share;
      this.change(id, { progress: Math.min(share, ALMOST) });
    });
    if (!this.shown) return;

    this.uploading.set(false);
    if (result.code !== 200) return toast(result.msg);
    this.change(id, { url: result.data, progress: 1 });
    const next = this.list.get().find((video) => !video.url);
    if (next) await this.start(next);
  }

  private change(id: number, fields: Partial<VideoEntryRecord>): void {
    this.list.set(this.list.get().map((video) => (video.id === id ? { ...video, ...fields } : video)));
  }
}
