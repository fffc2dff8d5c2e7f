// The door of the uploaders and of what belongs to the viewers.
export type { ImageSlotRecord } from "./uploaders/ImageSlots";
export { ImageUploader } from "./uploaders/ImageUploader";
export { useUploads } from "./uploaders/useUploads";
export type { VideoEntryRecord } from "./uploaders/VideoQueue";
export { VideoUploadStrip, type VideoUploadStripHandle } from "./uploaders/VideoUploadStrip";
export { panoramaPage } from "./viewers/panoramaPage";
