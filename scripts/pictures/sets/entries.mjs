import { BARN, devices, PLOT } from "../kit/figures.mjs";
import { AMBER, BLUE, BRAND, RED, SOIL, TEAL, VIOLET } from "../kit/palette.mjs";
import { tile } from "../kit/symbols.mjs";

const messageCentre = {
  MessageIconNotification: tile("speakerphone", BLUE),
  MessageIconLetter: tile("mail", BRAND),
  MessageTask: tile("clipboard-check", TEAL),
  MessageIconLinkage: tile("link", VIOLET),
  MessageIconDeviceConfig: tile("adjustments-horizontal", BLUE),
  MessageIconDeviceWarn: tile("urgent", RED),
  MessageIconLandWarn: tile("map-exclamation", AMBER),
  MessageStockWarn: tile("package", SOIL),
  MessagePest: tile("bug", AMBER),
  MessageIconShare: tile("share-3", TEAL),
  MessageIconLike: tile("thumb-up", RED),
  MessageIconComment: tile("message-dots", BLUE),
  MessageIconFollow: tile("user-heart", VIOLET),
};

const farm = {
  FarmProfileEntry: tile("building-cottage", BRAND),
  FarmDigitalEntry: tile("device-desktop-analytics", BLUE),
  FarmDeviceEntry: tile(devices.gateway, TEAL),
  FarmCropEntry: tile("seedling", BRAND),
  FarmLandEntry: tile(PLOT, SOIL),
  FarmWarnEntry: tile("alert-triangle", AMBER),
  FarmShareSessionEntry: tile("brand-wechat", BRAND),
  FarmShareTimelineEntry: tile("aperture", VIOLET),
};

const ownPage = {
  MineMessage: tile("bell", BRAND),
  MineChannel: tile("messages", BLUE),
  MineCollection: tile("star", AMBER),
  MineSetting: tile("settings", TEAL),
  MineAbout: tile("info-circle", VIOLET),
};

const tools = {
  ToolGrowAnalysis: tile("plant", BRAND),
  ToolLandAreaCalc: tile("ruler-measure", BLUE),
  ToolTobaccoModel: tile("leaf", TEAL),
  ToolTobaccoBarn: tile(BARN, AMBER),
  ToolPolicy: tile("news", VIOLET),
};

export const entries = {
  folder: "entry",
  table: "entries",
  pictures: { ...messageCentre, ...farm, ...ownPage, ...tools },
};
