export const WHITE = "#FFFFFF";
export const BRAND = "#2B9A4E";
export const LEAF = "#6BBF59";
export const LIME = "#A9D86E";
export const PINE = "#0B6E4F";
export const SUN = "#FFC53D";
export const AMBER = "#F0961E";
export const RED = "#EB4E3D";
export const BLUE = "#2EAFE6";
export const TEAL = "#2FB39B";
export const VIOLET = "#8571D6";
export const SOIL = "#B07C4F";
export const WECHAT = "#07C160";

/** The colour of an untinted symbol: it reads on white and on the dark theme's grounds alike. */
export const INK = "#7C8A80";

/** The colours of scenes. A dark twin is the same drawing in the dark tones. */
export const tones = {
  light: {
    sky: "#EDF7EC",
    haze: "#D9EFD8",
    meadow: "#BCE2B6",
    paper: WHITE,
    edge: "#B4D6B5",
    faint: "#DDEBDD",
    cloud: WHITE,
    accent: BRAND,
    frame: "#27493A",
    seedling: [BRAND, PINE],
  },
  dark: {
    sky: "#1F2E24",
    haze: "#27402E",
    meadow: "#31573A",
    paper: "#35443A",
    edge: "#557560",
    faint: "#4B5F51",
    cloud: "#34493B",
    accent: "#4DB36E",
    frame: "#7D9A87",
    seedling: [LEAF, LIME],
  },
};

/** The colour `share` of the way from one "#RRGGBB" colour to another. */
export function mix(from, to, share) {
  const channel = (color, at) => Number.parseInt(color.slice(at, at + 2), 16);
  const blended = [1, 3, 5].map((at) => Math.round(channel(from, at) * (1 - share) + channel(to, at) * share));
  return `#${blended.map((value) => value.toString(16).padStart(2, "0")).join("")}`;
}

export const lighter = (color, share) => mix(color, WHITE, share);
export const darker = (color, share) => mix(color, "#000000", share);
