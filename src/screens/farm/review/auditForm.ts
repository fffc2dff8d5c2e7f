import { parseList, Utils, Validations } from "@/common";
import type { FarmAuditRecord, FarmBaseRecord } from "@/records";
import { certificatesOf } from "../certificates";

/** A farm while its owner edits it. */
export interface AuditForm extends Partial<Omit<FarmBaseRecord, "area">> {
  /** What was typed, or the loaded number. */
  area?: string | number | null;
}

type Field = "certificates" | "covers" | "video";
export type Media = Record<Field, { addresses: string[]; ended: boolean }>;
type Uploads = Record<Field, Media[Field] & { over: (newest: string[]) => string[] }>;

/** The addresses of a stored farm's files, by their fields. */
export const savedMedia = (farm: AuditForm) => ({
  covers: parseList(farm.image_url),
  certificates: certificatesOf(farm),
  video: parseList(farm.video_url),
});

/** The fields over the newest farm, which another phone may have given further files. */
export function mediaOver(newest: AuditForm, uploads: Uploads): Media {
  const now = savedMedia(newest);
  const over = (field: Field) => ({ ...uploads[field], addresses: uploads[field].over(now[field]) });
  return { covers: over("covers"), certificates: over("certificates"), video: over("video") };
}

/** The first thing that keeps the farm from being submitted. */
export function complaintAbout(farm: AuditForm, { certificates, covers, video }: Media): string | undefined {
  const { principal_phone: phone, area } = farm;
  if (farm.is_owner !== 1) return "权限不足";
  if (Utils.isEmpty(farm.principal_name)) return "请填写负责人名字";
  if (Utils.isEmpty(phone)) return "请填写负责人联系电话";
  if (!Validations.phone(phone) && !Validations.telephone(phone)) return "请填写正确的联系电话";
  if (Utils.isEmpty(area)) return "请填写农场面积";
  if (!Validations.floatNumber(area)) return "农场面积大小必须是数字";
  if (!Validations.amount(area)) return "请输入正确的面积";
  if (Utils.isEmpty(farm.unit_id)) return "请选择面积单位";
  if (Utils.isEmpty(farm.farm_desc)) return "请填写农场简介";
  if (!certificates.ended) return "农场证书尚未上传完毕";
  if (!covers.ended) return "农场封面尚未上传完毕";
  if (!video.ended) return "农场视频尚未上传完毕";
}

const listText = (addresses: string[]) => (addresses.length > 0 ? JSON.stringify(addresses) : "");

/** What the server is sent. Every field is there, also an empty one. */
export function auditOf(id: string, farm: AuditForm, { certificates, covers, video }: Media): FarmAuditRecord {
  return {
    id,
    farm_name: farm.farm_name ?? "",
    address: farm.address ?? "",
    gpsx: farm.gpsx ?? null,
    gpsy: farm.gpsy ?? null,
    area: farm.area ?? "",
    unit_id: farm.unit_id ?? "",
    unit_name: farm.unit_name ?? "",
    farmer: farm.principal_name ?? "",
    farmer_phone: farm.principal_phone ?? "",
    farm_desc: farm.farm_desc ?? "",
    certificate: listText(certificates.addresses),
    image_url: listText(covers.addresses),
    // There is one video: the user's own, should another phone have stored one as well.
    video_url: video.addresses.at(-1) ?? null,
  };
}
