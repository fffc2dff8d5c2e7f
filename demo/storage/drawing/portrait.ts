import { circle, path, pick, rect, svg } from "./svg";

const GROUNDS = ["#CFE9D2", "#D3E7F5", "#FBE7C6", "#F8DAD2", "#E3DDF3", "#E4EFC4"];
const SHIRTS = ["#3E8B57", "#4A86B8", "#D9793F", "#B9573F", "#6C68B0", "#2F8F8B"];
const SKIN = "#F6CFA9";
const HAIR = "#3B2F2A";

const HEADWEAR = [
  () => [path("M70 172Q200 205 330 172 255 135 200 62 145 135 70 172Z", "#E2B857")],
  (band: string) => [
    path("M132 150a68 72 0 0 1 136 0Z", "#EBCB7A"),
    rect(132, 128, 136, 22, band),
    rect(84, 146, 232, 22, "#E2B857", 'rx="11"'),
  ],
  () => [path("M120 205a80 98 0 1 1 160 0Q262 165 232 148 180 180 120 205Z", HAIR)],
];

/** A friendly farmer; the name decides hat and colours. */
export function portrait(name: string) {
  const shirt = pick(SHIRTS, name, "shirt");
  return svg(
    400,
    400,
    rect(0, 0, 400, 400, pick(GROUNDS, name, "ground")),
    path("M72 400a128 108 0 0 1 256 0Z", shirt),
    rect(176, 250, 48, 70, "#EBBD94", 'rx="24"'),
    circle(200, 202, 78, SKIN),
    [171, 229].map((x) => circle(x, 210, 7, HAIR)),
    [153, 247].map((x) => circle(x, 233, 13, "#F2A58E", 'opacity=".6"')),
    path("M182 238q18 18 36 0", "none", `stroke="${HAIR}" stroke-width="6" stroke-linecap="round"`),
    pick(HEADWEAR, name, "hat")(shirt),
  );
}
