import { parseList, Utils, Validations } from "@/common";
import type { BrandRecord } from "@/records";

type Crop = Partial<BrandRecord>;

export const picturesOf = ({ brand_pictures: pictures }: Crop) =>
  parseList(typeof pictures === "string" ? pictures.split(",") : pictures);

/** "蔬菜 - 番茄", or as much of it as is known. */
export const classOf = (crop: Crop) =>
  [crop.crop_main_classify_name, crop.crop_sub_classify_name].filter(Boolean).join(" - ");

/** The first thing that keeps the product from being saved. */
export function complaintAbout(crop: Crop, picturesEnded: boolean): string | undefined {
  const priced = !Utils.isEmpty(crop.price);
  if (!crop.brand_name?.trim()) return "请输入作物名";
  if ([crop.crop_sub_classify_id, crop.crop_main_classify_id].some(Utils.isEmpty)) return "请选择作物类型";
  if (priced && !crop.price_unit) return "请设置价格单位";
  if (!priced && crop.price_unit) return "请设置作物价格";
  if (priced && !Validations.amount(crop.price)) return "请输入正确的价格";
  if (!picturesEnded) return "图片尚未上传完毕";
}
