import { CROSS } from "../kit/figures.mjs";
import { AMBER, BLUE, BRAND, INK, LEAF, RED, SUN, TEAL, VIOLET, WECHAT, WHITE } from "../kit/palette.mjs";
import { disc, faded, HOLE, oval, pierced, shape, turned } from "../kit/svg.mjs";
import { centred, filled, onGrid, solid, strokes, symbol } from "../kit/symbols.mjs";

const largeBubble = (color) => [oval(9.5, 9.5, 8, 6.8, color), shape("M4.5 14 3.8 18l4.5-2.2z", color)];
const smallBubble = (color) => [oval(16, 14.5, 6.5, 5.5, color), shape("M20.3 18l.5 3.2-3.8-1.7z", color)];
const chatBubbles = [
  pierced([oval(16, 14.5, 7.4, 6.4, HOLE), disc(6.7, 7.6, 1.1, HOLE), disc(12.2, 7.6, 1.1, HOLE)], largeBubble(WHITE)),
  pierced([disc(13.8, 13, 0.9, HOLE), disc(18.2, 13, 0.9, HOLE)], smallBubble(WHITE)),
];
const weChat = onGrid(disc(12, 12, 12, WECHAT), centred(12, 12, 15.5, chatBubbles));

const shutter = [RED, AMBER, SUN, LEAF, BRAND, TEAL, BLUE, VIOLET].map((color, index) =>
  turned(index * 45, 12, 12, shape("M7.7 1.9a11 11 0 0 1 7.9-.3v8z", color)),
);

const account = {
  InputIconPhone: symbol("device-mobile"),
  InputIconPwd: symbol("lock"),
  InputIconLetter: symbol("mail"),
  WechatSignIn: weChat,
  AppleSignIn: (mode) => {
    const [ground, mark] = mode === "dark" ? [WHITE, "#000000"] : ["#000000", WHITE];
    return onGrid(disc(12, 12, 12, ground), centred(12, 11.6, 15, filled("brand-apple", mark)));
  },
  PolicySubscribe: symbol("bell-plus"),
  AuthIcon: symbol("user-shield", AMBER),
  AuthIcon2: symbol("user-plus", WHITE),
  IconAuth: symbol("user-plus", WHITE),
};

const sharing = {
  IconThumb: symbol("thumb-up"),
  IconThumb2: symbol("thumb-up"),
  IconComment: symbol("message-dots"),
  IconLetter: symbol("mail", BRAND),
  ShareWXFriend: weChat,
  ShareWXTimeline: onGrid(shutter),
  MoreMenuEditIcon: symbol("edit"),
  BottomBarPraise: symbol("thumb-up"),
  BottomBarPraiseActive: solid("thumb-up", BRAND),
  BottomBarFans: symbol("users"),
  BottomBarComment: symbol("message-dots"),
};

const chatInput = {
  InputEmoji: symbol("mood-smile"),
  InputKeyboard: symbol("keyboard"),
  InputAdd: symbol("circle-plus"),
  Backspace: symbol("backspace"),
};

const overVideo = (figure) =>
  onGrid(faded(0.4, disc(12, 12, 12, "#000000")), centred(12, 12, 15, strokes(figure, WHITE)));

const video = {
  ControlPlay: solid("player-play", WHITE),
  ControlPause: solid("player-pause", WHITE),
  ControlSlider: onGrid(faded(0.35, disc(12, 12, 12, INK)), disc(12, 12, 8, WHITE)),
  PanoGyro: overVideo("view-360"),
  PanoPlanet: overVideo("planet"),
  LiveRoomCloseBtn: symbol(CROSS, WHITE, 2),
};

export const social = {
  folder: "social",
  table: "social",
  pictures: { ...account, ...sharing, ...chatInput, ...video },
};
