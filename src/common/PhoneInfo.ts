import { Dimensions, StatusBar } from "react-native";
import { windowWidth } from "./layout";

const { height, scale, fontScale } = Dimensions.get("window");
const info = { statusBarHeight: StatusBar.currentHeight, width: windowWidth, height, scale, fontScale };
let measured = false;

/** The size of the screen: the window's at start, then the root view's as it was first measured. */
export const PhoneInfo = {
  /** Always the same record, so whoever keeps it sees the measured size too. */
  getInfo: (): Readonly<typeof info> => info,

  /** Only the first call counts: later ones come from the keyboard, not from another screen size. */
  updatePhoneScreenSize(width: number, height: number): void {
    if (!measured) Object.assign(info, { width, height });
    measured = true;
  },
};
