import { palettes } from "../theme/palettes";

export const backgroundColor = palettes.light.backgroundMain;
/** The brand green. */
export const themeColor = palettes.light.themeColor;
export const blue = "#2EAFE6";
export const red = "#EB4E3D";

/** By the user's `sex` field. */
export const sex = ["男", "女"] as const;
/** Where a picture can come from: the camera and the album. */
export const photo = ["拍摄", "相册"] as const;

/** Widens the touch area of a small control. */
export const hitSlop = { top: 8, left: 8, right: 8, bottom: 8 } as const;
