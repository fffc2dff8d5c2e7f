import { callback, type Row, row } from "./row";
import { deviceRef } from "./samples";

const NO_REGION = { regionID: null, regionName: "", address: "" };
const NO_FILTER = { selAll: true, selFarm: true, selDeviceType: -1, selRegion: NO_REGION, selOwner: -1 };

export const map: Row[] = [
  row("Discovery", { shows: "定位" }),
  row("DiscoveryFilter", { shows: "全部权限", params: { initFilter: NO_FILTER, callback } }),
  row("DiscoverySearch", { shows: "搜索农场或设备名称", params: { callback } }),
  row("DigitalFarm", { shows: "定位", params: { farmID: "F1" } }),
  row("MapLocation", {
    shows: "修改",
    params: { title: "1#节点", editable: true, latlng: { lng: 116.47, lat: 39.84 }, info: deviceRef("D050001") },
  }),
  row("FarmLocationEdit", { shows: "定位图钉", params: { farmInfo: { farm_name: "河湾农场" } } }),
  row("LandPolygonEdit", { shows: "画地块", params: {} }),
  row("AreaMeasure", { shows: "确认" }),
];
