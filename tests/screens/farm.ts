import { callback, type Row, row } from "./row";

const land = {
  land_parcel_id: "L101",
  land_parcel_name: "1号番茄地",
  area: 11.3,
  area_unit_name: "亩",
  open_status: 1,
};
const landPage = { landInfo: land, farm_id: "F1", is_owner: 1 };
const ownFarm = { farmID: "F1", owner: 1 };

export const farm: Row[] = [
  row("FarmSwitchPage", { shows: "河湾新农场" }),
  row("LandInfoEdit", { shows: "地块颜色", params: { mode: "add", landInfo: { farm_id: "F1" }, callback } }),
  row("FarmDetail", { shows: "何小禾", params: { farmID: "F1" } }),
  row("FarmDetail", { variant: "of a stranger", shows: "电话：13800000008", params: { farmID: "F6" } }),
  row("FarmReview", { shows: "北京市朝阳区小红门乡青禾路8号", params: { farmID: "F1" } }),
  row("FarmDevices", { shows: "田间监测仪", params: ownFarm }),
  row("BindDeviceToFarm", { shows: "测风仪4", params: { farm_id: "F1" } }),
  row("BindDeviceToFarm", { variant: "types", shows: "全部", params: { farm_id: "F1" }, presses: ["按类型筛选"] }),
  row("FarmDeviceManager", { shows: "示范棚监测仪", params: { farm_id: "F1", device_type: 1 }, presses: ["管理"] }),
  row("FarmCrops", { shows: "蔬菜 - 番茄", params: ownFarm }),
  row("AddCrop", { shows: "蔬菜 - 番茄", params: { mode: "alter", farmID: "F1", brandID: "R101" } }),
  row("CropTypeList", { shows: "水稻", params: { callback } }),
  row("FarmLands", { shows: "新建地块", params: { farmID: "F3", owner: 1 } }),
  row("LandDetail", { shows: "蔬菜-番茄", params: landPage }),
  row("LandDetail", { variant: "devices", shows: "示范棚监测仪", params: landPage, presses: ["作物", "设备"] }),
  row("LandDetail", { variant: "rule", shows: "未过期", params: landPage, presses: ["预警"] }),
  row("LandCrop", { shows: "蔬菜-番茄", params: { landBrief: land, ...ownFarm } }),
  row("LandCropSelector", { shows: "蔬菜-番茄", params: { farm_id: "F1", selectedList: ["R101"], callback } }),
  row("LandDeviceSelector", { shows: "田间监测仪26", params: { farm_id: "F1", land_parcel_id: "L102" } }),
];
