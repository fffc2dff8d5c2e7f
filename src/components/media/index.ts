// Uploaders and what belongs to the viewers: a door of their own, so that they stay out of the first script.
export type { ImageSlotRecord } from "./uploaders/ImageSlots";
export { ImageUploader } from "./uploaders/ImageUploader";
export type { VideoEntryRecord } from "./uploaders/VideoQueue";
export { VideoUploadStrip, type VideoUploadStripHandle } from "./uploaders/VideoUploadStrip";
export { panoramaPage } from "./viewers/panoramaPage";
