// The door of the uploaders, the QR readers and what belongs to the viewers.

export { askForCamera, QrCamera } from "@/platform/scanner/QrCamera";
export { readPicture } from "@/platform/scanner/readPicture";
export type { ImageSlotRecord } from "./uploaders/ImageSlots";
export { ImageUploader } from "./uploaders/ImageUploader";
export { useUploads } from "./uploaders/useUploads";
export type { VideoEntryRecord } from "./uploaders/VideoQueue";
export { VideoUploader } from "./uploaders/VideoUploader";
export { VideoUploadStrip, type VideoUploadStripHandle } from "./uploaders/VideoUploadStrip";
export { panoramaPage } from "./viewers/panoramaPage";
