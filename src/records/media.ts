export interface PickerOptions {
  /** "photo" when absent. */
  mediaType?: "photo" | "video";
  multiple?: boolean;
  includeBase64?: boolean;
  /** Cuts a square out of the picture. */
  cropping?: boolean;
  /** From 0 to 1; 0.5 when absent. */
  compressImageQuality?: number;
}

/** A picture or video from the camera or the album. */
export interface PickedMedia {
  /** The local file. Its name ends in the extension of its type. */
  path: string;
  /** In bytes. */
  size: number;
  mime: string;
  width?: number;
  height?: number;
  /** The picture as Base64, when that was asked for. */
  data?: string;
}

/** In bytes. */
export interface UploadProgress {
  currentSize: number;
  totalSize: number;
}

/** In bytes; a length that the server does not tell is -1. */
export interface DownloadProgress {
  bytesWritten: number;
  contentLength: number;
}

/** What the object storage knows of a picture, in bytes and pixels. */
export interface ImageInfoRecord {
  FileSize: number;
  Format: string;
  ImageHeight: number;
  ImageWidth: number;
}
