/** A sub-type of the crop catalogue, as a crop product names it. */
export interface CropTypeChoiceRecord {
  crop_main_classify_id: string;
  crop_main_classify_name: string;
  crop_sub_classify_id: string;
  crop_sub_classify_name: string;
}

/** The same, as the catalogue lists it. */
export interface CropSubTypeRecord
  extends Pick<CropTypeChoiceRecord, "crop_main_classify_id" | "crop_main_classify_name"> {
  id: string;
  crop_name: string;
  /** A class between the main one and the sub-type. */
  crop_main_title_classify_name?: string | null;
}

/** A crop product of a farm. */
export interface BrandRecord extends Partial<CropTypeChoiceRecord> {
  id: string;
  brand_name: string;
  /** Addresses joined by commas, or a list of them. */
  brand_pictures?: string | string[] | null;
  brand_desc?: string | null;
  /** Yuan for each `price_unit`; a text where it was typed. */
  price?: number | string | null;
  price_unit?: string | null;
}
