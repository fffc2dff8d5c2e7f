/** A crop product of a farm. */
export interface BrandRecord {
  brand_name: string;
}

/** A sub-type of the crop catalogue, with its main class. */
export interface CropTypeChoiceRecord {
  crop_main_classify_id: string;
  crop_main_classify_name: string;
  crop_sub_classify_id: string;
  crop_sub_classify_name: string;
}
