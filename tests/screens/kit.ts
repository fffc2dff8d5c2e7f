import { callback, type Row, row } from "./row";
import { PICTURE } from "./samples";

export const kit: Row[] = [
  row("AlertModal", { shows: "删除看板", params: { title: "删除看板", config: { prompt: { placeholder: "名称" } } } }),
  row("ActionSheetModal", {
    shows: "拍摄",
    params: { items: [{ title: "相册" }, { title: "拍摄" }], cancelItem: { title: "取消" } },
  }),
  row("WheelSheetModal", { shows: "确定", params: { list: [["亩", "公顷"]] } }),
  row("GuideTipModal", { shows: "在首页查看农场的近况", stored: { common: { modalTipShowedStatus: {} } } }),
  row("TimePicker", { shows: "开始小时", params: { type: "range" } }),
  row("WeekPicker", { shows: "确定", params: { init: [1, 0, 0, 0, 0, 0, 1] } }),
  row("DatePicker", { shows: "2021年3月7日", params: { initDay: "2021-03-07" } }),
  row("ColorPicker", { shows: "红色", params: { initColor: "#2b9a4e" } }),
  row("UnitPicker", { shows: "亩", params: { opts: { unit_type: 3 } } }),
  row("RegionFilterModal", { shows: "河北省" }),
  row("ImageViewerModal", { shows: "1 / 2", params: { img: [PICTURE, PICTURE] } }),
  row("PanoramaViewerModal", { shows: "全景视图", params: { photo_url: PICTURE } }),
  row("PanoramaVideoPage", { shows: "全景视频", params: { src: PICTURE } }),
  row("SingleInputPage", { shows: "昵称", params: { data: { title: "昵称", networkRequest: callback } } }),
  row("Calendar", { shows: "选择日期", params: { data: {} } }),
  row("UpdatePage", { shows: "版本升级", params: { updateInfo: { version: "2.0.0" } } }),
];
