import type { RouteName, RouteParams } from "@/common/navigation/table";

const callback = () => {};
const NODE = { device_id: "D050001", device_type: 5 };
const PICTURE = "http://127.0.0.1:8787/oss/demo/a.jpg";
const PAGE = "http://127.0.0.1:8787/site/store";
const CHART = { fromPage: "TabHome", callback } as const;
const REGION = { regionID: null, regionName: "", address: "" };
const FILTER = { selAll: true, selFarm: true, selDeviceType: -1, selRegion: REGION, selOwner: -1 };

/** How each built route is opened, and a label or text that it shows once it has loaded. */
export const SCREENS: { [Name in RouteName]?: [shows: string, params?: RouteParams[Name]] } = {
  SignUp: ["同意并继续"],
  ForgetPassword: ["找回密码"],
  ForgetPassword2: ["验证手机", { phone: "13800000001" }],
  ForgetPassword3: ["重置密码", { phone: "13800000001", code: "123456" }],

  TabHome: ["今日任务"],
  Discovery: ["定位"],
  TabDevice: ["66/70 在线"],

  AlertModal: ["删除看板", { title: "删除看板", config: { prompt: { placeholder: "名称" } } }],
  ActionSheetModal: ["拍摄", { items: [{ title: "相册" }, { title: "拍摄" }], cancelItem: { title: "取消" } }],
  WheelSheetModal: ["确定", { list: [["亩", "公顷"]] }],
  TimePicker: ["开始小时", { type: "range" }],
  WeekPicker: ["确定", { init: [1, 0, 0, 0, 0, 0, 1] }],
  DatePicker: ["2021年3月7日", { initDay: "2021-03-07" }],
  ColorPicker: ["红色", { initColor: "#2b9a4e" }],
  UnitPicker: ["亩", { opts: { unit_type: 3 } }],
  RegionFilterModal: ["河北省"],
  ImageViewerModal: ["1 / 2", { img: [PICTURE, PICTURE] }],
  PanoramaViewerModal: ["全景视图", { photo_url: PICTURE }],
  PanoramaVideoPage: ["全景视频", { src: PICTURE }],
  SingleInputPage: ["昵称", { data: { title: "昵称", networkRequest: async () => ({ code: 200 }) } }],
  Calendar: ["选择日期", { data: {} }],
  ShareMenu: ["分享", { options: {} }],
  UpdatePage: ["版本升级", { updateInfo: { version: "2.0.0" } }],

  ChartTypeSelect: ["实时天气", { ...CHART, addedChartSet: new Set() }],
  ChartConfig: ["请选择设备", { ...CHART, type: 1 }],
  DeviceFilter: ["电池节点", {}],
  DeviceList: ["示范棚节点", { data: { device_type: 5, deviceIdList: [NODE.device_id], farm_id: "", land_id: "" } }],
  DeviceMonitor: ["空气温度", { device: NODE }],
  History: ["历史数据", { deviceInfo: { device_id: "D020002", device_type: 2 } }],

  DiscoveryFilter: ["全部权限", { initFilter: FILTER, callback }],
  DiscoverySearch: ["搜索农场或设备名称", { callback }],
  DigitalFarm: ["定位", { farmID: "F1" }],
  MapLocation: ["修改", { title: "1#节点", editable: true, latlng: { lng: 116.47, lat: 39.84 }, info: NODE }],
  FarmLocationEdit: ["定位图钉", { farmInfo: { farm_name: "河湾农场" } }],
  LandPolygonEdit: ["画地块", {}],
  AreaMeasure: ["确认"],
  FarmSwitchPage: ["河湾新农场"],
  LandInfoEdit: ["地块颜色", { mode: "add", landInfo: { farm_id: "F1" }, callback }],

  PolicyViewer: ["服务协议"],
  Mine: ["消息中心"],
  UserInfo: ["密码管理"],
  AlterPassword: ["保存修改"],
  VerifyOldPhoneNumber: ["验证身份"],
  BindPhoneNumber: ["绑定手机号码", { mode: "ChangePhoneNumber" }],
  MyQRCode: ["我的二维码"],
  Settings: ["清除缓存"],
  SubscribeSetting: ["消息推送"],
  AboutUs: ["检查更新"],
  QRLogin: ["PC登录确认", { token: "t1" }],
  AnnualReport: ["分享"],
  PolicyNews: ["北京市农业农村厅"],
  PolicySubscribeSetting: ["河北省"],
  WebView: ["商店", { title: "商店", href: PAGE }],
};

/** These close themselves unless the steps before them were taken, or are passed on the way in. */
export const REACHED_BY_STEPS: RouteName[] = ["Guide", "SignIn", "GuideTipModal", "BindExistAccount", "SignUpPerfect"];
