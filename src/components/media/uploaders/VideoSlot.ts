import { toast } from "@/common/feedback";
import { uploadToAliyunOSS } from "@/common/media/objectStorage";
import { observable } from "@/common/observable";
import { isStored } from "./ImageSlots";
import { type PickedVideo, uploadPathOf } from "./pickedVideo";

interface VideoState {
  /** None while empty, a local path until the upload has succeeded, then the video's address. */
  uri?: string;
  /** From 0 to 100, and only while the upload runs. */
  progress?: number;
  uploadFailed?: boolean;
}

/** The one video of a form. */
export class VideoSlot {
  readonly state = observable<VideoState>({});
  /** False once the screen has gone: what ends after that changes and shows nothing. */
  shown = true;

  constructor(private readonly upload = uploadToAliyunOSS) {}

  /** A saved value that is no address has no upload that could end: as a failed one it can be replaced or deleted. */
  reset(saved?: string): void {
    this.state.set(saved ? { uri: saved, uploadFailed: !isStored(saved) } : {});
  }

  /** A video that is too large leaves the former one in its place. */
  async fill(picked: PickedVideo): Promise<void> {
    const path = this.shown && uploadPathOf(picked);
    if (path) await this.send(path);
  }

  async send(uri: string): Promise<void> {
    const isCurrent = () => this.shown && this.state.get().uri === uri;
    this.state.set({ uri, progress: 0 });
    const { data: address, msg } = await this.upload(uri, ({ currentSize, totalSize }) => {
      if (isCurrent()) this.state.set({ uri, progress: Math.min(100, (currentSize / totalSize) * 100 || 0) });
    });
    if (!isCurrent()) return;
    this.state.set(address ? { uri: address } : { uri, uploadFailed: true });
    if (!address) toast(msg);
  }
}
