import type { PictureKey } from "@/assets";
import { rem, safePaddingBottom, safePaddingTop, space, TOUCH, touch, windowWidth } from "@/common/layout";
import { hasAuth } from "@/common/rights";
import type { TabName } from "@/store";
import type { TipNumber } from "./tips";

/** A picture with a round window in it, placed so that the window lies over the control that the words explain. */
export interface TipLook {
  picture: PictureKey;
  words: string;
  width: number;
  height: number;
  /** The distances to the screen's edges; the other two sides take what is left. */
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
}

/** The middle of a tab from the left edge of the screen. Hardware testers have a fifth tab. */
const tabCentre = (place: number) => (windowWidth * (place + 0.5)) / (hasAuth(["ROLE_HARDWARE_"]) ? 5 : 4);

// The middles of the buttons at the top of the home tab: two from the left, and the user's picture at the right.
const headCentre = safePaddingTop + space.s + TOUCH / 2;
const buttonCentre = (place: number) => space.s + TOUCH * (place + 0.5);
const mineCentre = space.s + touch(46) / 2;

export function tipLook(tip: TipNumber, firstTab: TabName): TipLook {
  const overTabs = { height: 152.5, bottom: safePaddingBottom + rem(25) - 22 };
  const map = { ...overTabs, words: "在地图上发现农场和设备" };

  switch (tip) {
    case 1:
      return {
        ...overTabs,
        picture: "TipTabHome",
        words: "在首页查看农场的近况",
        width: 208.5,
        left: tabCentre(0) - 22,
      };
    case 2:
      return firstTab === "Discovery"
        ? { ...map, picture: "TipTabDiscovery2", width: 194.5, left: tabCentre(1) - 22 }
        : { ...map, picture: "TipTabDiscovery", width: 212, left: tabCentre(1) - 106 };
    case 3:
      return {
        picture: "TipMine",
        words: "个人资料、消息和设置在这里",
        width: 229,
        height: 135.5,
        top: headCentre - 27,
        right: mineCentre - 27,
      };
    case 4:
      return {
        picture: "TipFarmMenu",
        words: "从这里管理农场、地块和设备",
        width: 230,
        height: 128.5,
        top: headCentre - 20,
        left: buttonCentre(0) - 20,
      };
    case 5:
      return {
        picture: "TipBoardManager",
        words: "从这里挑选和编辑看板",
        width: 196,
        height: 128.5,
        top: headCentre - 20,
        left: buttonCentre(1) - 20,
      };
  }
}
