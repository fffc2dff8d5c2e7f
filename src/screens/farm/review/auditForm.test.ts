import { expect, test } from "vitest";
import { type AuditForm, auditOf, complaintAbout, type Media } from "./auditForm";

const NONE = { addresses: [], ended: true };
const MEDIA: Media = { certificates: NONE, covers: NONE, video: NONE };
const FARM: AuditForm = {
  is_owner: 1,
  principal_name: "何小禾",
  principal_phone: "13800000001",
  area: "3.5",
  unit_id: "U1",
  farm_desc: "种番茄",
};

test("什么都缺时，按表单的顺序一条条提示", () => {
  const running = { ...NONE, ended: false };
  const farm: AuditForm = {};
  const media: Media = { certificates: running, covers: running, video: running };
  const steps: [string, AuditForm, Partial<Media>?][] = [
    ["权限不足", { is_owner: 1 }],
    ["请填写负责人名字", { principal_name: "何小禾" }],
    ["请填写负责人联系电话", { principal_phone: "1234567" }],
    ["请填写正确的联系电话", { principal_phone: "12345678" }],
    ["请填写农场面积", { area: "3." }],
    ["农场面积大小必须是数字", { area: "-3" }],
    ["请输入正确的面积", { area: 0 }],
    ["请选择面积单位", { unit_id: "U1" }],
    ["请填写农场简介", { farm_desc: "种番茄" }],
    ["农场证书尚未上传完毕", {}, { certificates: NONE }],
    ["农场封面尚未上传完毕", {}, { covers: NONE }],
    ["农场视频尚未上传完毕", {}, { video: NONE }],
  ];
  for (const [complaint, fields, uploads] of steps) {
    expect(complaintAbout(farm, media)).toBe(complaint);
    Object.assign(farm, fields);
    Object.assign(media, uploads);
  }
  expect(complaintAbout(farm, media)).toBeUndefined();
});

test("提交的资料每一项都在：没有图片是空文本，没有视频是 null", () => {
  const covers = { ...NONE, addresses: ["https://bucket/a.jpg"] };
  expect(auditOf("F1", FARM, { ...MEDIA, covers })).toStrictEqual({
    id: "F1",
    farm_name: "",
    address: "",
    gpsx: null,
    gpsy: null,
    area: "3.5",
    unit_id: "U1",
    unit_name: "",
    farmer: "何小禾",
    farmer_phone: "13800000001",
    farm_desc: "种番茄",
    certificate: "",
    image_url: '["https://bucket/a.jpg"]',
    video_url: null,
  });
});
