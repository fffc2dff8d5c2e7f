import { CHECK, CLOCK_HANDS, CROSS, devices, EXCLAMATION } from "../kit/figures.mjs";
import { AMBER, BLUE, BRAND, INK, LEAF, LIME, RED, WHITE } from "../kit/palette.mjs";
import { box, disc, downwards, drawing, faded, line, outlined, shape } from "../kit/svg.mjs";
import { BOLD, badge, onGrid, snug, solid, stencil, symbol } from "../kit/symbols.mjs";

const plate = (color) => disc(12, 12, 11.5, color);

const battery = (tenths) =>
  snug(
    20,
    10,
    outlined(INK, 1, box(0.5, 0.5, 17, 9, 2.4, "none")),
    shape("M18.7 3.2a1.9 1.9 0 0 1 0 3.6z", INK),
    box(2, 2, 1.4 * tenths, 6, 1.1, INK),
  );

const signal = (level) =>
  snug(
    14,
    12,
    [1, 2, 3, 4].map((bar) =>
      faded(bar <= level ? 1 : 0.25, box(bar * 3.8 - 3.8, 12 - bar * 3, 2.6, bar * 3, 0.9, INK)),
    ),
  );

const levels = Object.fromEntries([
  ...Array.from({ length: 11 }, (_, tenths) => [`Battery${tenths * 10}`, battery(tenths)]),
  ...Array.from({ length: 5 }, (_, level) => [`Signal${level}`, signal(level)]),
]);

const details = {
  DeviceMonitor: symbol("device-desktop-analytics"),
  IconInfoId: symbol("id"),
  IconInfoModel: symbol("box"),
  IconInfoName: symbol("tag"),
  IconInfoSN: symbol("barcode"),
  IconInfoSoftware: symbol("versions"),
  IconCollection: symbol("activity"),
  IconControl: symbol("power"),
  IconACT: symbol("temperature-sun"),
  IconHistoryData2: symbol("history"),
  IconStatistic2: symbol("chart-histogram"),
  StatusError: stencil(CROSS, plate(RED)),
  StatusWarn: stencil(EXCLAMATION, plate(AMBER)),
  StatusRight: stencil(CHECK, plate(BRAND)),
};

const detailMenu = {
  DeviceMenuAddress: symbol("map-pin"),
  DeviceMenuAuth: symbol("user-shield"),
  DeviceMenuPosition: symbol("current-location"),
  DeviceMenuPhoto: symbol("camera"),
  DeviceMenuQR: symbol("qrcode"),
  DeviceMenuTest: symbol("activity"),
  DeviceMenuWarning: symbol("alert-triangle"),
  DeviceMenuWifi: symbol("wifi"),
  DeviceMenuLog: symbol("file-text"),
  DeviceMenuPlatform: symbol("cloud-check"),
};

const forewarnings = {
  ForewarningAction: symbol("clipboard-text"),
  ForewarningDate: symbol("calendar"),
  IconWarning: solid("alert-triangle", AMBER),
  DeviceWarnAround: symbol("radar-2", BLUE),
  DeviceWarnAvg: symbol("M3 12h2.5M10.7 12h2.6M18.5 12H21M4 17c3 0 2-11 5-11s3 12 6 12 2-11 5-11", BLUE),
  DeviceWarnInstance: symbol("bolt", BLUE),
};

const controllers = {
  ControllerFolder: drawing(
    80,
    80,
    shape("M6 20q0-7 7-7h16q3 0 5 2l5 5h28q7 0 7 7v30H6z", BRAND),
    box(12, 25, 56, 20, 3, WHITE),
    box(6, 30, 68, 38, 7, downwards(LIME, LEAF)),
    line("M15 59h14", WHITE, 3),
  ),
  SingleKeyIcon: symbol("power", WHITE, 2),
  SwitchHandler: drawing(40, 40, disc(20, 20, 20, WHITE), faded(0.4, line("M15 15v10M20 15v10M25 15v10", INK, 1.8))),
  ControllerPeriod: symbol("repeat"),
  ControllerTiming: symbol("alarm"),
  ControllerInfo: symbol("info-circle"),
  ControllerPeriodSmall: symbol("repeat", BRAND, BOLD),
  ControllerTimingSmall: symbol("alarm", BRAND, BOLD),
  ControllerMenuOptBtn: symbol("power", WHITE),
  ControllerMenuOptGroup: symbol("folder-plus", WHITE),
};

const linkage = {
  LinkageEquipment01: symbol(devices.controller, BRAND),
  LinkageEquipment02: symbol(devices.node, BRAND),
  Threshold: symbol("adjustments-horizontal"),
  IconLinkage: symbol("link"),
  IconLinkageFill: stencil("link", plate(BRAND)),
  IconMoreThreshold: onGrid(
    plate(BRAND),
    [6.5, 12, 17.5].map((x) => disc(x, 12, 1.9, WHITE)),
  ),
  LinkageBtnIcon: symbol("link", WHITE),
  ControlGroupBtnIcon: symbol("layout-grid-add", WHITE),
  FloatGroup: symbol("layout-grid", WHITE),
  FloatAdd: symbol("square-rounded-plus", WHITE),
  FloatLog: symbol("file-text", WHITE),
};

const tasks = {
  StatusFinish: stencil(CHECK, plate(BLUE)),
  StatusPending: stencil(CLOCK_HANDS, plate(LEAF)),
  StatusCancel: stencil(CROSS, plate(RED)),
  StatusDelay: stencil("chevrons-right", plate(AMBER), 18),
};

const barns = {
  BarnWeight: symbol("weight", BRAND),
  BarnTemp: symbol("temperature", AMBER),
  BarnDevice: symbol(devices.node, BRAND),
  BarnQR: symbol("qrcode", BRAND),
  BarnDel: badge("trash", RED, 13),
  BarnEdit: badge("pencil", BRAND, 13),
};

export const equipment = {
  folder: "equipment",
  table: "equipment",
  pictures: { ...levels, ...details, ...detailMenu, ...forewarnings, ...controllers, ...linkage, ...tasks, ...barns },
};
