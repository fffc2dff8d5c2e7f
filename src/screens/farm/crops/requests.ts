import { Constants, request, rowsOf } from "@/common";
import type { BrandRecord } from "@/records";
import { demanding } from "../requests";

const CATALOGUE = { version: "2.0" };

export const fetchCrops = (farmID: string) => request("getCropsByFarm", { path: [farmID] });

export const fetchCropPage = (farm_id: string, page_no: number) =>
  request("getCropsByPaging", { query: { page_no, page_size: 6, farm_id } });

export const fetchCrop = (id: string | undefined) => demanding(request("getBrandByID", { path: [id] }), "未找到该作物");

/** Answers with the new product's id. */
export const addCrop = (farmID: string, body: Partial<BrandRecord>) => request("addBrand", { path: [farmID], body });

export const alterCrop = (farmID: string, id: string | undefined, body: Partial<BrandRecord>) =>
  request("altBrand", { path: [id, farmID], body });

export const deleteCrop = (farmID: string, id: string) => request("delBrand", { path: [id, farmID] });

/** What a price can be for. Units such as "元/千克" are prices themselves, and are left out. */
export async function fetchPriceUnits() {
  const query = { page_no: 0, page_size: 10000, unit_type: Constants.QUALITY_UNIT_TYPE };
  const answer = await request("getUnit", { query });
  const names = rowsOf(answer.data).flatMap(({ name }) => (name && !name.includes("/") ? name : []));
  return { ...answer, data: names.length > 0 ? names : ["千克"] };
}

export const fetchHotCropTypes = () => request("getHotCropType", { query: CATALOGUE });

export const searchCropTypes = (crop_name: string, page_no: number) =>
  request("searchForSubCropType", { query: { ...CATALOGUE, crop_name, page_no, page_size: 50 } });

/** All crops of a land. Unlike every other list, this one has 1 for its first page. */
export async function fetchLandCrops(landID: string) {
  const query = { page_no: 1, page_size: 9999 };
  const answer = await request("getCropOfLand", { path: [landID], query });
  return { ...answer, data: rowsOf(answer.data?.data_list) };
}

/** Replaces the crops of a land. */
export const saveLandCrops = (land_parcel_id: string, crops: BrandRecord[]) =>
  request("bindCropToLand", { body: { brand_id_list: crops.map(({ id }) => id), land_parcel_id } });

export const unbindCrop = (land_parcel_id: string, brand_id: string) =>
  request("unbindCropFromLand", { query: { brand_id, land_parcel_id } });
