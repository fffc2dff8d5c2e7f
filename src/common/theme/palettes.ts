import type { ThemeMode } from "@/store";

const paleGreen = "#EFF9ED";
const deepGreen = "#1F7A3D";
const darkTint = "rgba(105, 187, 131, 0.16)";

const light = {
  themeColor: "#2B9A4E",
  backgroundMain: "#fCfCfC",
  backgroundSub: "#ffffff",
  backgroundLabel: "#f9f9f9",
  nav: "#ffffff",
  modal: "#ffffff",
  card: "#ffffff",
  textMain: "#000000",
  textSub: "rgba(0, 0, 0, 0.54)",
  textTip: "rgba(0, 0, 0, 0.38)",
  textActive: "#2B9A4E",
  borderColor: "#f3f3f3",
  homeMessageBarBG: paleGreen,
  chartText: "rgba(0, 0, 0, 0.6)",
  navIcon: "#000000",
  popMenu: "#383938",
  searchbar: "#f9f9f9",
  inputBG: "#f9f9f9",

  /** Text and symbols on the brand green, on photos and on dark panels. */
  onColor: "#ffffff",
  /** The brand green is too light for small text: this one is for green text, the next for a ground under white. */
  textGreen: deepGreen,
  greenGround: deepGreen,
  /** What `Text` uses for `textSub`, which is a shade too light on a grey or tinted ground. */
  textGrey: "rgba(0, 0, 0, 0.58)",
  /** The ends of a gradient that fills a whole page under white text. */
  heroTop: "#238442",
  heroBottom: "#14532D",
  danger: "#C62E27",
  warning: "#9E5A00",
  link: "#1A5FB4",
  /** The dot or disc that marks something new. */
  badge: "#FF4433",
  /** A quiet line or ground that shows on every surface of its mode. */
  hairline: "rgba(0, 0, 0, 0.1)",
  fill: "rgba(0, 0, 0, 0.05)",
  /** What a switch or a slider runs on, where it is not lit. */
  track: "rgba(0, 0, 0, 0.22)",
  /** The ground of what is chosen or highlighted. */
  themeTint: "rgba(43, 154, 78, 0.1)",
  /** The tint under a quiet button's letters. A grey page must not shine through it. */
  quietGround: "#EAF5ED",
  /** Dims the screen behind sheets and dialogs. */
  mask: "rgba(0, 0, 0, 0.45)",
  /** The dark ground of a tip that points at something. */
  tipGround: "rgba(0, 0, 0, 0.78)",
  /** Lets white text and symbols show on a photo or a video. */
  photoShade: "rgba(0, 0, 0, 0.38)",
  /** What is switched on or set off on a video, where green would be lost in the fields. */
  onVideo: "#2EAFE6",
  /** The grid and the axis of a chart, and the quiet area under a curve. */
  chartGrid: "rgba(169, 173, 184, 0.54)",
  chartArea: paleGreen,
};

export type Palette = typeof light;
export type ColorName = keyof Palette;

const dark: Palette = {
  themeColor: light.themeColor,
  backgroundMain: "#141D17",
  backgroundSub: "#141D17",
  backgroundLabel: "#141D17",
  nav: "#272F2A",
  modal: "#313833",
  card: "#1E2620",
  textMain: "rgba(255,255,255,0.87)",
  textSub: "rgba(255,255,255, 0.6)",
  textTip: "rgba(255,255,255, 0.38)",
  textActive: "#69BB83",
  borderColor: "#707070",
  homeMessageBarBG: "#313833",
  chartText: "rgba(255,255,255, 0.6)",
  navIcon: "rgba(255,255,255,0.87)",
  popMenu: "#313833",
  searchbar: "#313833",
  inputBG: "#1E2620",

  onColor: light.onColor,
  textGreen: "#80CF99",
  greenGround: deepGreen,
  textGrey: "rgba(255, 255, 255, 0.64)",
  heroTop: "#1B4D2D",
  heroBottom: "#101F15",
  danger: "#FF9A93",
  warning: "#F2B04E",
  link: "#8AB8FF",
  badge: light.badge,
  hairline: "rgba(255, 255, 255, 0.12)",
  fill: "rgba(255, 255, 255, 0.08)",
  track: "rgba(255, 255, 255, 0.24)",
  themeTint: darkTint,
  quietGround: darkTint,
  mask: "rgba(0, 0, 0, 0.6)",
  tipGround: light.tipGround,
  photoShade: light.photoShade,
  onVideo: light.onVideo,
  chartGrid: light.chartGrid,
  chartArea: "#263A2C",
};

export const palettes: Record<ThemeMode, Palette> = { light, dark };
