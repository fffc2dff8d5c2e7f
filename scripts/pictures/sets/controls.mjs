import { BARRAGE, CHECK, CROSS, PLUS, TORCH } from "../kit/figures.mjs";
import { BRAND, INK, RED, SUN, WHITE } from "../kit/palette.mjs";
import { box, disc, drawing, faded, HOLE, line, outlined, pierced, ring, shape } from "../kit/svg.mjs";
import { BOLD, badge, frame, onGrid, round, snug, solid, stencil, strokes, symbol } from "../kit/symbols.mjs";

const dots = (color) => [3, 12, 21].map((x) => disc(x, 3, 2.2, color));
const backArrow = (color) => snug(22, 16, strokes("M20.5 8h-19M8 1.5 1.5 8 8 14.5", color, 2));
const chevronDown = snug(14, 9, line("M2 2l5 5 5-5", INK, 1.8));
const triangleDown = snug(12, 8, outlined(INK, 1.5, shape("M2 1.5h8L6 6.5z", INK)));
const emptyRound = onGrid(strokes(round(12, 12, 10.5)));
const emptyBox = onGrid(strokes(frame(2, 2, 20, 20, 5)));
const tickedBox = stencil(CHECK, box(1, 1, 22, 22, 5, BRAND), 18);
const playTriangle = outlined(WHITE, 1.2, shape("M10 8.2v7.6l6.2-3.8z", WHITE));
const playButton = onGrid(faded(0.45, disc(12, 12, 11.5, "#000000")), ring(12, 12, 11.3, WHITE, 0.9), playTriangle);

const navigation = {
  NavBackIcon: backArrow(INK),
  NavBackIcon2: backArrow(WHITE),
  NavMoreIcon: snug(24, 6, dots(WHITE)),
  NavMoreIcon2: snug(24, 6, dots(INK)),
  NavMenuBtn: symbol("menu-2"),
  NavMenuBtn2: symbol("list-details"),
  NavMenuBtn3: symbol("menu-deep"),
  FarmFuncBtn: symbol("category"),
  FarmBoardBtn: symbol("layout-dashboard"),
  TabActiveIcon: snug(12, 6, line("M1.5 5.1L6 .9l4.5 4.2", BRAND, 1.8)),
  ItemIcon: onGrid(pierced(line("M2 22 13 11", HOLE, 1.8), shape("M2 22C1 9 8 2 22 2c0 14-7 21-20 20z", BRAND))),
};

const buttons = {
  AddBtn: symbol(PLUS, INK, 2),
  BtnAdd3: symbol(PLUS),
  BtnAddSquare: symbol("square-rounded-plus", BRAND),
  BtnAddStroke: symbol("circle-plus", WHITE),
  BtnDelete: stencil(CROSS, disc(12, 12, 10, INK), 14),
  BtnPlay: playButton,
  BtnPlay2: playButton,
  FinishBtn: symbol(CHECK, BRAND, BOLD),
  CleanBtn: symbol("eraser"),
  RevokeBtn: symbol("arrow-back-up"),
  VideoUploadBtn: symbol("video-plus"),
  ImageUpload: symbol("photo-plus"),
  AlbumIcon: symbol("photo"),
  DanmuBtn: symbol(BARRAGE, WHITE),
  SwitchCamera: symbol("camera-rotate", WHITE),
  MapLocBtn: symbol("current-location"),
  MapLocBtn2: symbol("current-location"),
  MapFilterBtn2: symbol("filter"),
  MapSearchBtn: symbol("search"),
  MapRevokeBtn: symbol("arrow-back-up"),
};

const choices = {
  BtnSel: onGrid(strokes(round(12, 12, 10.5), BRAND), disc(12, 12, 6, BRAND)),
  BtnSel2: badge(CHECK, BRAND, 17),
  BtnNotSel: emptyRound,
  BtnNotSel2: onGrid(faded(0.3, disc(12, 12, 10.5, "#000000")), strokes(round(12, 12, 10.5), WHITE)),
  CheckBoxNotSel: emptyBox,
  CheckBoxSel: tickedBox,
  CheckboxNo: emptyBox,
  CheckboxYes: tickedBox,
  CheckMark: symbol(CHECK, BRAND, 3),
  SingleElection: symbol(CHECK, BRAND, BOLD),
  StarActive: solid("star", SUN),
  StarInActive: symbol("star"),
};

const arrows = {
  ArrowDown: chevronDown,
  ArrowRightSmall: snug(9, 16, line("M2 3l5 5-5 5", INK, 1.7)),
  ArrowLeftSmall: snug(9, 16, line("M7 3 2 8l5 5", INK, 1.7)),
  Down: triangleDown,
  IconDownSelect: triangleDown,
  SortArrow: symbol("arrows-sort"),
  MoreBelow: symbol("chevrons-down"),
  MoreContent: symbol("chevrons-down", BRAND),
};

const small = {
  IconX: symbol("M4.5 4.5l15 15M19.5 4.5l-15 15", INK, 2),
  IconXSmall: symbol("M4 4l16 16M20 4 4 20", INK, 3),
  IconCloseFill: stencil(CROSS, disc(12, 12, 11.5, INK)),
  IconDel4: badge("M5 12h14", RED),
  IconDelete: symbol("trash"),
  GarbageDelete: symbol("trash", RED),
  IconAdd: onGrid(faded(0.14, box(0, 0, 24, 24, 3, INK)), strokes("M12 8v8M8 12h8", INK, 1)),
  IconAlter3: symbol("pencil"),
  IconAlter4: symbol("edit"),
  IconSearch: symbol("search"),
  IconLocation: solid("map-pin"),
  IconLocation2: symbol("map-pin"),
  IconNavigator: symbol("location"),
  IconMax: symbol("arrow-bar-to-up", RED, BOLD),
  IconMin: symbol("arrow-bar-to-down", BRAND, BOLD),
  IconDownload: symbol("download", WHITE),
  IconDownload2: symbol("download"),
  IconShare: symbol("share-3", WHITE),
  IconShare2: symbol("share-3"),
  IconTime: symbol("clock", BRAND),
  IconTimeGray: symbol("clock"),
  IconTimeStroke: symbol("clock"),
  RefreshIcon: symbol("refresh", BRAND),
  History: symbol("history"),
  Help: symbol("help"),
  FilterMode: symbol("filter"),
  CopyIcon: symbol("copy"),
  Transform: symbol("arrows-exchange", WHITE),
  IconEyeOpen: symbol("eye"),
  IconEyeClose: symbol("eye-off"),
  IconCameraRoll: symbol("photo", WHITE),
  IconFlashlight: symbol(TORCH, WHITE),
  IconScan: symbol("scan"),
  IconDisabled: symbol("ban", RED, 3),
  Loudspeaker: symbol("volume", BRAND),
  VideoFile: symbol("movie"),
  QRScanBox: drawing(
    240,
    240,
    faded(0.5, outlined(WHITE, 1, box(3, 3, 234, 234, 12, "none"))),
    line("M3 36V15Q3 3 15 3h21M204 3h21q12 0 12 12v21M237 204v21q0 12-12 12h-21M36 237H15q-12 0-12-12v-21", BRAND, 5),
  ),
};

export const controls = {
  folder: "control",
  table: "controls",
  pictures: { ...navigation, ...buttons, ...choices, ...arrows, ...small },
};
